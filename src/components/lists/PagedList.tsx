import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLoader } from '@/components/states/CustomLoader';
import { FooterLoader } from '@/components/states/FooterLoader';
import { ListEmpty } from '@/components/states/ListEmpty';
import { ListFailed } from '@/components/states/ListFailed';
import { MyRefreshControl } from '@/components/states/MyRefreshControl';
import { type Shape, Shapes } from '@/components/states/Shapes';
import type { PagedList as List } from '@/core/lists/usePagedList';
import { theme } from '@/core/theme';

import { Cell } from './Cell';
import { CardCell, useCardColumns } from './grid';
import { Row } from './Row';
import { ListRest, makeRest } from './rest';

type Props<Item> = Omit<
  FlashListProps<Item>,
  'data' | 'renderItem' | 'refreshing' | 'onRefresh' | 'onEndReached'
> & {
  ref?: Ref<FlashListRef<Item>>;
  list: List<Item>;
  renderRow: (row: Item, index: number) => ReactElement | null;
  /** What stands in an empty list; nothing does for an empty text. */
  emptyLabel?: string;
  /** What its rows look like: stands in their place until they come. */
  shape?: Shape;
  /** Its rows are cards under a picture: a tablet has room for two side by side. */
  isGrid?: boolean;
  /**
   * Lets a new row take over the views of one that has left, which makes large rows scroll more smoothly. Whatever
   * such a row holds for itself has to say which record it belongs to. Goes with `getItemType`.
   */
  takesOver?: boolean;
  header?: ReactElement | null;
  /** The height of what lies over the list's upper end. */
  coveredTop?: number;
};

/** A list that comes page by page: its rows, and what stands in their place while there are none. */
export function PagedList<Item>({
  list,
  renderRow,
  emptyLabel,
  shape,
  header,
  isGrid = false,
  takesOver = false,
  coveredTop = 0,
  onScroll,
  ...more
}: Props<Item>) {
  // By themselves: a row is drawn anew only when something that it needs has changed, not with each change of the list
  const { rows, state, keyOf, refresh, loadMore } = list;
  const [rest] = useState(makeRest);
  const cardColumns = useCardColumns();
  const columns = isGrid ? cardColumns : 1;
  const isWaiting = state === 'loading' || (state === 'refreshing' && rows.length === 0);
  useLayoutEffect(() => rest.awaits(isWaiting), [rest, isWaiting]);
  const nothing = {
    failed: <ListFailed onRetry={() => void refresh()} />,
    ready: emptyLabel === '' ? undefined : <ListEmpty label={emptyLabel} />,
  }[state as string];
  return (
    <View style={styles.area}>
      <ListRest value={rest}>
        <FlashList
          data={rows}
          numColumns={columns}
          renderItem={({ item, index }) => (
            <Row
              key={takesOver ? undefined : keyOf(item)}
              of={item}
              draw={() =>
                columns === 1 ? (
                  renderRow(item, index)
                ) : (
                  <CardCell isRight={index % 2 > 0}>{renderRow(item, index)}</CardCell>
                )
              }
            />
          )}
          keyExtractor={row => keyOf(row)}
          // Rows that have only moved are not drawn anew by themselves: a number or a side would stay behind
          extraData={columns > 1 || renderRow.length > 1 ? rows : undefined}
          onEndReached={() => void loadMore()}
          refreshControl={
            <MyRefreshControl
              refreshing={state === 'refreshing'}
              onRefresh={() => void refresh()}
              progressViewOffset={coveredTop}
            />
          }
          ListHeaderComponent={header}
          ListEmptyComponent={
            isWaiting && shape ? (
              <Shapes shape={shape} inset={insetIn(more.contentContainerStyle)} columns={columns} />
            ) : (
              nothing
            )
          }
          ListFooterComponent={
            state === 'failedMore' ? (
              <ListFailed isSmall onRetry={() => void loadMore()} />
            ) : rows.length > 0 ? (
              <FooterLoader isVisible={state === 'loadingMore'} />
            ) : null
          }
          CellRendererComponent={Cell}
          tabIndex={0} // a keyboard scrolls it also where no row can be pressed
          keyboardShouldPersistTaps="handled"
          onScroll={event => {
            rest.moved();
            onScroll?.(event);
          }}
          {...more}
        />
      </ListRest>
      {isWaiting && !shape && <CustomLoader rootContainer={styles.loader} />}
    </View>
  );
}

/** A list may have a margin of its own. */
function insetIn(list: FlashListProps<unknown>['contentContainerStyle']) {
  const { padding = 0, paddingHorizontal = padding } = StyleSheet.flatten(list) ?? {};
  return Math.max(0, theme.gaps.sides - Number(paddingHorizontal));
}

// What stands above the rows can be used meanwhile
const styles = StyleSheet.create({
  area: { flex: 1 },
  loader: { pointerEvents: 'none' },
});
