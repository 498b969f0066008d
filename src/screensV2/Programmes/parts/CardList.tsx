import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import type { LessonCardProps } from '@/components/cards/LessonCard';
import { LessonView } from '@/components/cards/LessonView';
import { ListEmpty } from '@/components/states/ListEmpty';
import { ListFailed } from '@/components/states/ListFailed';

export type Card = LessonCardProps & { id: string };
type Props = {
  cards: Card[];
  emptyLabel?: string;
  header?: ReactElement;
  /** After a failed load, which shows in place of the cards. */
  onRetry?: () => void;
};

/** What a programme, a module or a lesson holds, as cards one below the other. */
export const CardList = ({ cards, emptyLabel, header, onRetry }: Props) => (
  <FlatList
    data={cards}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => <LessonView {...item} />}
    ListHeaderComponent={header}
    ListEmptyComponent={
      onRetry ? <ListFailed onRetry={onRetry} /> : emptyLabel ? <ListEmpty label={emptyLabel} /> : undefined
    }
    contentContainerStyle={styles.content}
    showsVerticalScrollIndicator={false}
  />
);

const styles = StyleSheet.create({ content: { paddingBottom: 50 } });
