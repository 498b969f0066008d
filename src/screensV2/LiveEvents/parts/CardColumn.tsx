import { FlatList, StyleSheet } from 'react-native';

import { LessonView } from '@/components/cards/LessonView';
import { ListEmpty } from '@/components/states/ListEmpty';
import type { PictureSizes } from '@/core/records/mission';

type Row = { _id: string; title?: string; short_description?: string };
type Props<One extends Row> = {
  rows?: One[];
  imageOf: (row: One) => PictureSizes | undefined;
  /** The row that is open, where one can be. */
  selected?: string;
  onChoose: (row: One) => void;
};

/** Videos or categories to choose from, in a panel. */
export const CardColumn = <One extends Row>({ rows = [], imageOf, selected, onChoose }: Props<One>) => (
  <FlatList
    data={rows}
    keyExtractor={({ _id }) => _id}
    contentContainerStyle={styles.content}
    showsVerticalScrollIndicator={false}
    ListEmptyComponent={<ListEmpty />}
    renderItem={({ item }) => (
      <LessonView
        title={item.title}
        description={item.short_description}
        imageUrl={imageOf(item)?.thumbnail_2}
        enableSelection={selected !== undefined}
        isSelected={item._id === selected}
        onPress={() => onChoose(item)}
      />
    )}
  />
);

const styles = StyleSheet.create({ content: { paddingBottom: 40 } });
