import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import cross from '@/assets/icons/cross.png';
import { Touchable } from '@/components/buttons/Touchable';
import { RankRow } from '@/components/cards/RankRow';
import { Icon } from '@/components/images/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { Sheet } from '@/components/sheets/Sheet';
import { MyText } from '@/components/text/MyText';
import { usePagedList } from '@/core/lists/usePagedList';
import { call } from '@/core/server';
import { useApp } from '@/core/store';
import { colors, theme } from '@/core/theme';

import { levelMembers, membersPerPage } from '../api';
import type { BadgeLevel } from '../records';
import { TabsWithIcons } from './TabsWithIcons';

export type CoinsLeaderboardSheetHandle = { openModal: (tab?: number) => void };
type Props = { ref?: Ref<CoinsLeaderboardSheetHandle>; levels: BadgeLevel[] };

/** All members of a level, most coins first, in a sheet over the home. */
export function CoinsLeaderboardSheet({ ref, levels }: Props) {
  const [tab, setTab] = useState<number>();
  const { height } = useWindowDimensions();
  useImperativeHandle(ref, () => ({ openModal: (first = 0) => setTab(first) }));
  const close = () => setTab(undefined);
  const level = levels[tab ?? 0];
  return (
    <Sheet
      isVisible={tab !== undefined}
      onRequestClose={close}
      place="bottom"
      duration={300}
      label="Coins leaderboard"
    >
      <View style={[styles.sheet, { height: height * 0.9 }]}>
        <View style={styles.header}>
          <MyText type="M" fontSize={18} role="heading">
            COINS LEADERBOARD
          </MyText>
          <Touchable onPress={close} hitSlop={theme.main.hitSlop} aria-label="Close">
            <Icon source={cross} size={25} color={colors.white} />
          </Touchable>
        </View>
        <View style={styles.tabs}>
          <TabsWithIcons list={levels} tab={tab ?? 0} changeTab={setTab} />
        </View>
        {level && <Members level={level} />}
      </View>
    </Sheet>
  );
}

function Members({ level: { _id: levelId, color_code } }: { level: BadgeLevel }) {
  const memberId = useApp(state => state.member?._id);
  const list = usePagedList({
    of: levelId,
    load: page => call(levelMembers, { levelId, page }),
    rows: reply => reply.members,
    pages: ({ total_members_count = 0 }) => Math.ceil(total_members_count / membersPerPage),
  });
  return (
    <PagedList
      shape="person"
      list={list}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.rows}
      renderRow={(row, index) => (
        <RankRow
          place={index + 1}
          member={row}
          coins={row.coins_count}
          ring={color_code}
          isOwn={row._id === memberId}
          coinsColor={colors.silver}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.boxColor,
    overflow: 'hidden',
  },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', padding: 15 },
  tabs: { paddingHorizontal: 10 },
  rows: { paddingTop: 10, paddingBottom: 30 },
});
