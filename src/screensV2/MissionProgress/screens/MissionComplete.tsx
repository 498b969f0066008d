import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { sellsUpgrade, UpgradeButton } from '@/components/buttons/UpgradeButton';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { RootView } from '@/components/layout/RootView';
import { useBackHandler } from '@/components/layout/useBackHandler';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { CoinRain } from '@/components/states/CoinRain';
import { Spinner } from '@/components/states/Spinner';
import { firebaseEventsObj as events } from '@/core/analytics';
import { entry, openTab, resetAll } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useRecord } from '@/core/pages/useRecord';
import { isV2 } from '@/core/platform/app';
import { missionStack } from '@/core/session/linkedMission';
import { fillPlaces } from '@/core/text';
import { colors } from '@/core/theme';
import { MissionRewardView, shareWin } from '@/screensV2/Missions';

import { missionLook } from '../api';
import { questDates } from '../dates';
import { lastPageOf } from '../lastPage';
import { AnswerReport } from '../parts/AnswerReport';
import { BookCallButton, pressIn, shownOffer } from '../parts/pageButtons';

/** The member has finished a mission: its last video, what it paid, and all that was written in it. */
export function MissionComplete({ route: { params } }: ScreenProps<'missionComepleteScreen'>) {
  const { data: mission } = params;
  const isFocused = useIsFocused();
  const { record, state } = useRecord(missionLook, { missionId: mission._id });
  // The answer to the last completion was lost: the mission's record knows what stood in it
  const isWithoutFigures = params.totalCoins === undefined;
  const { coins, totalCoins, badges, isScheduleMissed, bookCallSettings, membershipSettings } =
    isWithoutFigures && record ? lastPageOf(record) : params;
  const isQuest = mission.type === 'quest';
  const texts = mission.content_settings ?? {};
  const video = isScheduleMissed
    ? texts.mission_complete_video_for_missed_schedule
    : texts.mission_complete_video;

  const onClose = () =>
    openTab(
      'navigator_MISSION',
      entry('missionDasboardScreen', { missionId: mission._id, title: mission.title }),
    );
  useBackHandler(() => {
    onClose();
    return true;
  });
  const onReportScreen = () =>
    resetAll(
      missionStack(
        mission.membership_level_info?.badge_level_info?._id,
        entry('missionDasboardScreen', { missionId: mission._id, title: mission.title }),
        entry('missionReportScreen', { missionId: mission._id }),
      ),
    );
  return (
    <RootView hideCart>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        {video && <VideoPlayer url={video} focused={isFocused} pip />}
        <View style={[styles.close, video && styles.over]}>
          <CrossBtn onPress={onClose} />
        </View>
        <View style={styles.text}>
          <HeadingWebview
            html={fillPlaces(texts.complete_mission_description, { mission_title: mission.title })}
          />
        </View>
        <MissionRewardView
          isQuest={isQuest}
          questReplayAccessDays={isQuest ? mission.replay_days : ''}
          dateString={questDates(mission)}
          duration={mission.mission_duration}
          badges={mission.badge_configration}
          badgesEarned={badges}
          totalCoins={totalCoins}
          acheivedCoins={coins}
          onReportPress={isV2() && badges ? onReportScreen : undefined}
        />
        {state === 'loading' && <Spinner color={colors.primary2} style={styles.spinner} />}
        {record && <AnswerReport look={record} namesPies />}
      </ScrollView>
      <View style={styles.footer}>
        {sellsUpgrade(shownOffer(membershipSettings)) ? (
          <UpgradeButton
            setting={shownOffer(membershipSettings)}
            measured={pressIn(mission, events.missionCompleteUpgradeBtn)}
          />
        ) : (
          texts.allow_user_to_create_reward_feed &&
          !!texts.reward_post_button_text && (
            <NewGradientButton title={texts.reward_post_button_text} onPress={() => shareWin(mission)} />
          )
        )}
        <BookCallButton
          isOutlined
          setting={bookCallSettings}
          mission={mission}
          event={events.missionBookCallCompleteBtn}
        />
      </View>
      {!!coins && <CoinRain isOnce />}
    </RootView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 10, paddingBottom: 30 },
  close: { alignSelf: 'flex-end', marginBottom: 10 },
  over: { position: 'absolute', top: 20, right: 20 },
  text: { marginVertical: 10 },
  spinner: { marginTop: 20 },
  footer: { paddingHorizontal: 10, paddingBottom: 10 },
});
