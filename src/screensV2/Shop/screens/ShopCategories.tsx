import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PictureCard } from '@/components/cards/PictureCard';
import { MySearchField } from '@/components/fields/MySearchField';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { useIsFirstScreen } from '@/components/layout/useIsFirstScreen';
import { PagedList } from '@/components/lists/PagedList';
import { Imagesdomain } from '@/core/config';
import { usePagedList } from '@/core/lists/usePagedList';
import { openScreen } from '@/core/navigation';
import { call } from '@/core/server';
import { theme } from '@/core/theme';

import { categories } from '../api';

/** The member looks for something in the shop's categories. */
export function ShopCategories() {
  const isFirst = useIsFirstScreen();
  const [text, setText] = useState('');
  const sought = text.trim().toLowerCase();
  const list = usePagedList({
    of: 'categories',
    load: () => call(categories, undefined),
    rows: reply => reply.categories,
    pages: () => 1,
  });
  const found = list.rows.filter(({ title = '' }) => title.toLowerCase().includes(sought));
  return (
    <RootView>
      <Header text="Categories" hideBackBtn={isFirst} />
      <PagedList
        shape="card"
        isGrid
        list={{ ...list, rows: found }}
        header={
          <View style={styles.search}>
            <MySearchField placeholder="Search" value={text} onChangeText={setText} />
          </View>
        }
        contentContainerStyle={styles.list}
        renderRow={({ _id, title = '', short_description, image }) => (
          <PictureCard
            picture={image?.thumbnail_1 && Imagesdomain + image.thumbnail_1}
            title={title}
            text={short_description}
            onPress={() => openScreen('shopProductList', { categoryId: _id, title })}
          />
        )}
      />
    </RootView>
  );
}

const styles = StyleSheet.create({
  search: { padding: theme.gaps.sides, paddingBottom: 0 },
  list: { paddingBottom: 60 },
});
