import { ScrollView, StyleSheet, View } from 'react-native';

import { HeadingWebview } from '@/components/html/HeadingWebview';
import { WidePicture } from '@/components/images/WidePicture';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';
import { MissionRewardView } from '@/screensV2/Missions';

import { questDates } from '../dates';
import type { DashboardReply } from '../records';
import { ScheduleListView } from './ScheduleListView';

type Props = { mission: DashboardReply; isFocused: boolean };

/** What a mission is about, what it pays, and its days. */
export function Overview({ mission: look, isFocused }: Props) {
  const { mission, mission_schedules: days } = look;
  const isQuest = mission.type === 'quest';
  const heading = mission.content_settings?.schedule_heading;
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <View style={styles.media}>
        {mission.video_url ? (
          <VideoPlayer url={mission.video_url} focused={isFocused} pip />
        ) : (
          <WidePicture image={mission.image?.thumbnail_1} />
        )}
      </View>
      <MissionRewardView
        isQuest={isQuest}
        questReplayAccessDays={isQuest ? mission.replay_days : ''}
        dateString={questDates(mission)}
        duration={look.mission_duration}
        badges={mission.badge_configration}
        showEarnedBadges={look.mission_status === 'completed'}
        badgesEarned={look.mission_badges_earned}
        totalCoins={mission.rewarded_coins}
        acheivedCoins={look.attracted_coins}
      />
      <View style={styles.text}>
        <HeadingWebview html={mission.detailed_description} />
      </View>
      {days && (
        <>
          {!!heading && (
            <MyText type="M" style={styles.heading} role="heading">
              {heading}
            </MyText>
          )}
          <ScheduleListView
            list={days}
            mission={mission}
            currentMissionId={look.current_mission_schedule?._id}
          />
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 10, paddingHorizontal: 10, paddingBottom: 20 },
  media: { marginBottom: 10 },
  text: { marginTop: 15 },
  heading: { marginTop: 20, color: colors.primary2, fontSize: theme.textSize.title },
});
