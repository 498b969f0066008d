import { StyleSheet, View } from 'react-native';

import { routes } from '@/core/navigation/routes';
import { useHasDrawn } from '@/core/pages/useHasDrawn';
import { useCanOpenTab } from '@/core/session/access';
import { useApp } from '@/core/store';

import type { DashboardData, DashboardReply } from '../records';
import { AffliliateLinks } from './AffliliateLinks';
import { Community } from './Community';
import { Events } from './Events';
import { LeaderboardView } from './LeaderboardView';
import { LevelIntro } from './LevelIntro';
import { Mission } from './Mission';
import { OrivelSession } from './OrivelSession';
import { Quests } from './Quests';
import { TodayActions } from './TodayActions';

type Props = {
  home: DashboardReply;
  data: DashboardData;
  /** Another run begins with the ranking of the member's own level. */
  run: number;
};

/** The page of the home. What the member sees first is drawn first; the sections below follow at once. */
export function Sections(props: Props) {
  const { data } = props;
  const hasDrawn = useHasDrawn();
  const intro = data.current_badge_level?.mission_control_content;
  return (
    <>
      {intro && <LevelIntro intro={intro} />}
      {data.feeds && <Community posts={data.feeds} />}
      <TodayActions data={data} />
      {hasDrawn && <LowerSections {...props} />}
    </>
  );
}

function LowerSections({ home, data, run }: Props) {
  const hasAccess = useApp(state => state.bottomTabsAccess?.[routes.navigator_MISSION]?.is_access === true);
  const hasMissions = useCanOpenTab('navigator_MISSION') && hasAccess;
  const hasSessions = useApp(state => state.isOrivelSessionAccess);
  const hasLinks = useApp(state => state.isAffiliateLinksAccess);
  const { quest_list, pages_mission_control_settings: events, affiliate_links } = home;
  return (
    <>
      {data.current_mission && <Mission currentMission={data.current_mission} />}
      <View style={styles.block}>
        {data.coins_leader_board && <LeaderboardView key={run} data={data} />}
        {quest_list && hasMissions && <Quests list={quest_list} />}
        {events && <Events list={events} />}
        {data.session_recording && hasSessions && <OrivelSession list={data.session_recording} />}
        {affiliate_links && hasLinks && <AffliliateLinks list={affiliate_links} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 10 },
});
