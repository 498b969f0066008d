import { decodeHTML } from 'entities';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FABButton } from '@/components/buttons/FABButton';
import { PictureCard } from '@/components/cards/PictureCard';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { useIsFirstScreen } from '@/components/layout/useIsFirstScreen';
import { PagedList } from '@/components/lists/PagedList';
import { Sheet } from '@/components/sheets/Sheet';
import { CustomLoader } from '@/components/states/CustomLoader';
import { usePagedList } from '@/core/lists/usePagedList';
import { openScreen } from '@/core/navigation';
import { useDelete } from '@/core/pages/useDelete';
import { usePageText } from '@/core/pages/usePageText';
import type { AffirmationCategory } from '@/core/records/journals';
import { addressOf } from '@/core/records/pictures';
import { call } from '@/core/server';
import { categoryList, deleteCategory } from '../api';
import { CategoryForm } from '../parts/affirmations/CategoryForm';
import { showProblem } from '../problems';

/** The member groups affirmations under categories with a picture, and opens one of them. */
export function Affirmations() {
  const isFirst = useIsFirstScreen();
  const intro = usePageText('affirmation_description');
  const list = usePagedList({
    of: 'categories',
    load: () => call(categoryList, undefined),
    rows: reply => reply.category,
    pages: () => 1,
    keyOf: category => category.category_slug,
    onFailed: reply => showProblem(reply, true),
  });
  const { isDeleting, remove } = useDelete({
    request: slug => call(deleteCategory, { slug }),
    onDeleted: list.remove,
    onFailed: showProblem,
    recheck: list.reload,
  });
  /** The form's category, or a new one. */
  const [edited, setEdited] = useState<AffirmationCategory | 'new'>();
  const close = () => setEdited(undefined);
  return (
    <RootView corner={<FABButton label="Add a category" onPress={() => setEdited('new')} />}>
      <Header text="Affirmation" hideBackBtn={isFirst} />
      <PagedList
        shape="card"
        isGrid
        list={list}
        emptyLabel=""
        contentContainerStyle={styles.content}
        header={
          <View style={styles.intro}>
            <HeadingWebview html={intro} />
          </View>
        }
        renderRow={category => (
          <PictureCard
            picture={addressOf(category.image)}
            title={decodeHTML(category.name)}
            text={decodeHTML(category.description ?? '')}
            onPress={() => openScreen('affirmationDetail', { item: category, categoryList: list.rows })}
            menu={{ Edit: () => setEdited(category), Delete: () => remove(category.category_slug) }}
          />
        )}
      />
      <Sheet isVisible={!!edited} onRequestClose={close} place="centre" animation="fade" label="Category">
        {edited && (
          <CategoryForm
            category={edited === 'new' ? undefined : edited}
            onClose={close}
            onSaved={() => {
              // By then another one may be open
              setEdited(now => (now === edited ? undefined : now));
              void list.reload();
            }}
          />
        )}
      </Sheet>
      {isDeleting && <CustomLoader />}
    </RootView>
  );
}

// The last card clears the button
const styles = StyleSheet.create({ content: { paddingBottom: 110 }, intro: { paddingHorizontal: 10 } });
