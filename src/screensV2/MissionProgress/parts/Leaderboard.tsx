import { useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';

import first from '@/assets/icons/medal_1.png';
import second from '@/assets/icons/medal_2.png';
import third from '@/assets/icons/medal_3.png';
import { Touchable } from '@/components/buttons/Touchable';
import { UserImage } from '@/components/images/UserImage';
import { PagedList } from '@/components/lists/PagedList';
import { ItemCountView } from '@/components/states/ItemCountView';
import { ListEmpty } from '@/components/states/ListEmpty';
import { PoniterHand } from '@/components/states/PoniterHand';
import { MyText } from '@/components/text/MyText';
import { usePagedList } from '@/core/lists/usePagedList';
import { call } from '@/core/server';
import { useApp } from '@/core/store';
import { numFormatter } from '@/core/text';
import { colors, theme } from '@/core/theme';

import { leaderboardPage } from '../api';
import type { DashboardReply, LeaderboardRow } from '../records';

const medals = [first, second, third];
const top = 10;

/** Who has attracted the most coins in a mission: the first ten, or everybody. */
export function Leaderboard({ look }: { look: DashboardReply }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const rows = look.coins_leader_board_stats ?? [];
  return (
    <View style={styles.board}>
      <View style={styles.header}>
        <MyText style={theme.main.heading} role="heading">
          Coins Leaderboard
        </MyText>
        {!!look.coins_load_more && (
          <Touchable onPress={() => setIsExpanded(!isExpanded)} hitSlop={theme.main.hitSlop}>
            <ItemCountView
              text1={isExpanded ? 'View Less' : 'View All'}
              text1Color={colors.primary2}
              mb={0}
              ph={14}
            />
          </Touchable>
        )}
      </View>
      {isExpanded ? (
        <Everybody missionId={look.mission._id} />
      ) : (
        <FlatList
          data={rows.slice(0, top)}
          keyExtractor={row => row._id}
          contentContainerStyle={rows.length > 0 && styles.box}
          renderItem={({ item, index }) => <Place row={item} place={index + 1} />}
          ListEmptyComponent={<ListEmpty />}
          ListFooterComponent={<OwnPlace standing={look.user_data} />}
        />
      )}
    </View>
  );
}

function Everybody({ missionId }: { missionId: string }) {
  const list = usePagedList({
    of: missionId,
    load: page => call(leaderboardPage, { page, missionId, type: 'coins_leader_board' }),
    rows: reply => reply.coins_leader_board_stats,
    pages: reply => (reply.coins_load_more ? Number.POSITIVE_INFINITY : 0),
  });
  return (
    <PagedList
      list={list}
      contentContainerStyle={list.rows.length > 0 && styles.box}
      renderRow={(row, index) => <Place row={row} place={index + 1} />}
    />
  );
}

type PlaceProps = { row: Omit<LeaderboardRow, '_id'>; place: number };

function Place({ row: { user_info: user = {}, badge_info, mission_attracted_coins }, place }: PlaceProps) {
  const isOwn = useApp(state => state.member?._id) === user._id;
  const medal = medals[place - 1];
  const type = isOwn ? 'B' : 'R';
  return (
    <View style={styles.row}>
      <View style={styles.place}>
        {medal ? (
          <Image source={medal} style={styles.medal} alt={`${place}.`} />
        ) : (
          <MyText type={type}>{place}.</MyText>
        )}
      </View>
      <View aria-hidden>
        <UserImage
          size={34}
          image={user.profile_image}
          name={user.first_name}
          borderWidth={badge_info?.color_code ? 1 : undefined}
          borderColor={badge_info?.color_code}
        />
      </View>
      <View style={styles.name}>
        <MyText type={type} numberOfLines={1} style={styles.shrinking}>
          {user.first_name} {user.last_name}
        </MyText>
        {isOwn && <PoniterHand size={18} />}
      </View>
      <MyText type={type}>{numFormatter(mission_attracted_coins, 1)}</MyText>
    </View>
  );
}

/** Below the first ten stands the member's own place, once there are coins to show. */
function OwnPlace({ standing = {} }: { standing?: DashboardReply['user_data'] }) {
  const member = useApp(state => state.member);
  const { leader_board_rank: place = 0, mission_attracted_coins } = standing;
  if (!member || place <= top || !mission_attracted_coins) return null;
  return (
    <View>
      <View style={styles.gap} aria-hidden>
        {Array.from({ length: 6 }, (_, i) => (
          <View key={i} style={styles.dot} />
        ))}
      </View>
      <Place
        row={{ user_info: member, badge_info: member.badge_info, mission_attracted_coins }}
        place={place}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  board: { flex: 1, paddingHorizontal: 10 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
  },
  box: { borderRadius: 10, paddingVertical: 5, backgroundColor: colors.boxColor },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 50, paddingHorizontal: 10 },
  place: { width: 30, alignItems: 'center' },
  medal: { width: 28, height: 28 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 25 },
  shrinking: { flexShrink: 1 },
  gap: { width: 30, marginLeft: 10, alignItems: 'center', gap: 5, paddingVertical: 8 },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: colors.silver },
});
