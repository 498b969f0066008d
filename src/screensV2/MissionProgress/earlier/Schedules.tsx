import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import lock from '@/assets/icons/lock.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { ProgressImage } from '@/components/images/ProgressImage';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { showAlert } from '@/core/feedback';
import type { MissionSchedule } from '@/core/records/mission';
import { useApp } from '@/core/store';
import { fillPlaces } from '@/core/text';
import { colors } from '@/core/theme';
import { ScheduleUnlockModal, type ScheduleUnlockModalHandle } from '@/screensV2/Missions';

import { openDay } from '../openDay';
import type { DashboardReply } from '../records';

type Props = { mission: DashboardReply; refresh: () => unknown };

/** The days of a mission as cards; a locked one can be unlocked right here. */
export function Schedules({ mission: { mission, mission_schedules: days = [] }, refresh }: Props) {
  const member = useApp(state => state.member);
  const sheet = useRef<ScheduleUnlockModalHandle>(null);
  const onPress = (day: MissionSchedule) => {
    if (day.schedule_status !== 'locked') return openDay(mission._id, day);
    if (mission.mission_status === 'not_started') return showAlert('Alert', 'Please start the Mission first');
    const { coins_to_unlock: price = 0, content_settings: texts = {} } = day;
    const { coins_count = 0, community_level } = member ?? {};
    sheet.current?.openModal({
      coinsLeft: coins_count - price,
      title: fillPlaces(texts.unlock_detail_description, { community_level, coins_count }),
      btn1Text: fillPlaces(texts.unlock_button_text, { unlock_coins: price }),
      btn2Text: texts.unlock_cancel_button_text,
      _id: day._id,
      missionId: mission._id,
    });
  };
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
      {days.map(day => (
        <Touchable key={day._id} style={styles.card} onPress={() => onPress(day)}>
          <ProgressImage
            source={{ uri: Imagesdomain + day.image?.thumbnail_2 }}
            style={styles.picture}
            resizeMode="contain"
          />
          <View style={styles.foot}>
            <MyText color={colors.golden2} style={styles.title}>
              {day.title}
            </MyText>
            {day.schedule_status === 'locked' && <Icon source={lock} size={15} color={colors.golden2} />}
          </View>
        </Touchable>
      ))}
      <ScheduleUnlockModal ref={sheet} unlockSchedule={refresh} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10 },
  card: { width: 150, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.backgorundNew },
  picture: { width: 150, height: 200 },
  foot: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  title: { flex: 1 },
});
