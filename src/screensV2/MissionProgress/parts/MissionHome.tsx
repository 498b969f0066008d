import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { NewOutlinedButton } from '@/components/buttons/NewOutlinedButton';
import { ProgressCard } from '@/components/cards/ProgressCard';
import { MissionGraph2 } from '@/components/charts/MissionGraph2';
import { PieGraph } from '@/components/charts/PieGraph';
import { makeGraphData } from '@/components/charts/series';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { MyText } from '@/components/text/MyText';
import { openScreen } from '@/core/navigation';
import { isV2 } from '@/core/platform/app';
import { theme } from '@/core/theme';
import { FeedStrip } from '@/screensV2/Feed';

import { useReveal } from '../hooks/useReveal';
import { lastPageOf } from '../lastPage';
import type { DashboardReply } from '../records';
import { Journey } from './Journey';
import { ScheduleList } from './ScheduleList';

type Props = {
  look: DashboardReply;
  isFocused: boolean;
  /** Stands below the progress. */
  offers: ReactNode;
};

/** How a member stands in a mission: progress, days, journey, community, and charts of the answers. */
export function MissionHome({ look, isFocused, offers }: Props) {
  const { mission, mission_schedules: days = [], dashboard_community: posts = [] } = look;
  const { started_days = 0, mcq_graph_data = [] } = look;
  const hasEnded = look.status_mission === 'completed' || look.status_mission === 'incompleted';
  const journey = days.filter(day => day.content_settings?.show_in_mission_journey);
  const { bars, questions } = makeGraphData(look.structured_graph_data);
  const reveal = useReveal();
  const video = hasEnded ? endVideo(look) : started_days > 0 ? undefined : mission.video_url;
  const scheduleHeading = mission.content_settings?.schedule_heading;
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false} {...reveal.page}>
      {video && <VideoPlayer url={video} focused={isFocused} pip size={{ height: 250 }} />}
      {!hasEnded && started_days > 0 && (
        <ProgressCard
          completed={started_days}
          remaining={look.remaining_days}
          total={look.mission_duration}
          attracted={look.attracted_coins}
          achievable={look.target_coins}
        />
      )}
      {offers}
      {days.length > 0 && (
        <>
          {!!scheduleHeading && <Heading>{scheduleHeading}</Heading>}
          <ScheduleList list={days} mission={mission} currentMissionId={look.current_mission_schedule?._id} />
        </>
      )}
      {isV2() && <LastPageButtons look={look} />}
      {journey.length > 0 && (
        <>
          <Heading>Mission Journey</Heading>
          <Journey list={journey} />
        </>
      )}
      {hasEnded && (
        <NewGradientButton
          title="View Report"
          marginTop={20}
          onPress={() => openScreen('missionReportScreen', { missionId: mission._id, mission: look })}
        />
      )}
      {posts.length > 0 && (
        <View style={styles.strip}>
          <FeedStrip list={posts} paddingLeft={10} />
        </View>
      )}
      {started_days > 0 && (bars.length > 0 || mcq_graph_data.length > 0) && (
        <Heading>Mission Report</Heading>
      )}
      {bars.length > 0 && (
        <View {...reveal.part}>
          <MissionGraph2 data={bars} questions={questions} showData={reveal.isSeen} />
        </View>
      )}
      {mcq_graph_data.map((data, i) => (
        <View key={i} style={styles.card}>
          <PieGraph data={data} />
        </View>
      ))}
    </ScrollView>
  );
}

export const Heading = ({ children }: { children: string }) => (
  <MyText style={[theme.main.heading, styles.heading]} role="heading">
    {children}
  </MyText>
);

/** What a mission shows at its end; one with missed days may have a video of its own. */
function endVideo({ mission, status_mission }: DashboardReply) {
  const { mission_complete_video: video, mission_complete_video_for_missed_schedule: forMissed } =
    mission.content_settings ?? {};
  return (status_mission === 'incompleted' && forMissed) || video;
}

/** The second edition of the app leads to the mission's last page from here, too. */
function LastPageButtons({ look }: { look: DashboardReply }) {
  const open = (isMissed: boolean) => openScreen('missionComepleteScreen', lastPageOf(look, isMissed));
  return (
    <>
      <NewGradientButton title="For Complete Mission" marginTop={20} onPress={() => open(false)} />
      <NewOutlinedButton title="For InComplete Mission" onPress={() => open(true)} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 10, paddingHorizontal: 10, paddingBottom: 20 },
  heading: { marginTop: 25 },
  // Posts run to the edges of the screen
  strip: { marginTop: 10, marginHorizontal: -10 },
  card: { ...theme.main.boxView, padding: 10 },
});
