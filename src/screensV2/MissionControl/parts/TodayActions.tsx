import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import badge from '@/assets/badges/brannic.png';
import { InfoModal, type InfoModalHandle } from '@/components/sheets/InfoModal';
import { MyText } from '@/components/text/MyText';
import { numFormatter } from '@/core/text';
import { colors, ownColors, theme } from '@/core/theme';

import type { DashboardData, JourneyInfo } from '../records';
import { Actions } from './Actions';
import { Badges } from './Badges';
import { InfoButton, Tile } from './journeyParts';

type Props = {
  data?: DashboardData;
  /** Leaves out the boxes with today's actions and the badges. */
  hideSecondView?: boolean;
};

/** Where the member stands in the programme, what is to be done today, and the badges earned so far. */
export function TodayActions({ data = {}, hideSecondView = false }: Props) {
  const dialog = useRef<InfoModalHandle>(null);
  const { current_user, user_data = {}, mission_control_setting: infos = {} } = data;
  const explain = (name: JourneyInfo) => {
    const text = infos[name];
    return text ? () => dialog.current?.openModal(text, '', true) : undefined;
  };
  const { coins_count, user_completed_mission_count: done, total_mission_count: all } = user_data;
  return (
    <View style={styles.place}>
      <View style={[styles.box, { backgroundColor: ownColors.journeyCard }]}>
        <View style={styles.header}>
          <Image source={badge} style={styles.badge} resizeMode="contain" />
          <MyText style={styles.title} role="heading">
            ORIVEL JOURNEY
          </MyText>
          <InfoButton about="the journey" onPress={explain('orivel_journey_info')} />
        </View>
        <View style={styles.row}>
          <Tile
            label="Level"
            value={current_user?.membership_level_badge_info?.membership_level_badge_title}
            share={1.3}
            onPress={explain('dashboard_level_info')}
          />
          <Tile
            label="Coins"
            value={numFormatter(coins_count, 2)}
            onPress={explain('dashboard_coins_info')}
          />
          <Tile
            label="Missions"
            value={all === undefined ? (done ?? 0) : `${done ?? 0}/${all}`}
            onPress={explain('dashboard_mission_info')}
          />
        </View>
      </View>
      {!hideSecondView && (
        <View style={styles.row}>
          <View style={[styles.box, styles.half, { backgroundColor: ownColors.todayCard }]}>
            <View style={styles.header}>
              <MyText style={styles.title} role="heading">
                TODAY ACTIONS
              </MyText>
            </View>
            <Actions data={data} />
          </View>
          <View style={[styles.box, styles.half, { backgroundColor: ownColors.rewardsCard }]}>
            <View style={styles.header}>
              <MyText style={styles.title} role="heading">
                REWARD & BADGES
              </MyText>
              <InfoButton about="rewards and badges" onPress={explain('reward_and_badges_info')} />
            </View>
            <Badges all={data.all_badges} earned={data.earned_badges} />
          </View>
        </View>
      )}
      <InfoModal ref={dialog} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: 10, marginHorizontal: 10, gap: 10 },
  box: { borderRadius: 15, padding: 10, gap: 10 },
  half: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  badge: { width: 20, height: 20 },
  title: { ...theme.main.title, flex: 1, color: colors.black },
  row: { flexDirection: 'row', gap: 10 },
});
