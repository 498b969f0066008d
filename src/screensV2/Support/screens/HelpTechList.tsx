import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';

import { PictureCard } from '@/components/cards/PictureCard';
import { MySearchField } from '@/components/fields/MySearchField';
import { Header } from '@/components/layout/Header';
import { RecordPage } from '@/components/layout/RecordPage';
import { CardCell, useCardColumns } from '@/components/lists/grid';
import { MyRefreshControl } from '@/components/states/MyRefreshControl';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { openScreen } from '@/core/navigation';
import { useRecord } from '@/core/pages/useRecord';
import type { HelpVideo } from '@/core/records/support';
import { colors, theme } from '@/core/theme';

import { helpVideos } from '../api';
import { findVideos } from '../search';

/** The member looks for a video that explains a part of the programme. */
export function HelpTechList() {
  const [text, setText] = useState('');
  const { record, state, reload, refresh } = useRecord(helpVideos, undefined, {
    isOnce: true,
    onFailed: () => {}, // what is there stays, or the list says so itself
  });
  const columns = useCardColumns();
  const sections = findVideos(record?.help_video_category ?? [], text);
  return (
    <RecordPage
      shape="card"
      request={{ record, state, reload }}
      header={<Header text="Tutorials" hideBackBtn />}
    >
      <View style={styles.search}>
        <MySearchField value={text} onChangeText={setText} placeholder="Search" />
      </View>
      <SectionList
        sections={sections.map(section => ({ ...section, data: inRows(section.data, columns) }))}
        keyExtractor={([video], index) => video?._id ?? `${index} ${video?.title}`}
        renderSectionHeader={({ section }) => (
          <MyText style={[theme.main.heading, styles.heading]} role="heading">
            {section.title}
          </MyText>
        )}
        renderItem={({ item: row, section: { title } }) =>
          columns === 1 ? (
            row.map((item, i) => <VideoCard key={i} item={item} title={title} />)
          ) : (
            <View style={styles.row}>
              {Array.from({ length: columns }, (_, i) => (
                <CardCell key={i} isRight={i > 0}>
                  {row[i] && <VideoCard item={row[i]} title={title} />}
                </CardCell>
              ))}
            </View>
          )
        }
        stickySectionHeadersEnabled
        keyboardShouldPersistTaps="handled"
        refreshControl={
          <MyRefreshControl refreshing={state === 'refreshing'} onRefresh={() => void refresh()} />
        }
        contentContainerStyle={styles.list}
      />
    </RecordPage>
  );
}

const inRows = (videos: HelpVideo[], columns: number) =>
  Array.from({ length: Math.ceil(videos.length / columns) }, (_, i) =>
    videos.slice(i * columns, (i + 1) * columns),
  );

const VideoCard = ({ item, title }: { item: HelpVideo; title: string }) => (
  <PictureCard
    isFilm
    picture={item.image?.thumbnail_1 && Imagesdomain + item.image.thumbnail_1}
    title={item.title}
    text={item.short_description}
    onPress={() => openScreen('helpTechVideoScreen', { item, title })}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  search: { padding: theme.gaps.sides },
  list: { paddingBottom: 40 },
  heading: { paddingTop: 10, paddingHorizontal: theme.gaps.sides, backgroundColor: colors.black },
});
