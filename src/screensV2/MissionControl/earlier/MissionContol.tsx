import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import film from '@/assets/brand/welcome-bg.png';
import { Tabs } from '@/components/buttons/Tabs';
import { PictureSlider } from '@/components/images/PictureSlider';
import { NewHeader } from '@/components/layout/NewHeader';
import { RootView } from '@/components/layout/RootView';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { openScreen } from '@/core/navigation';
import { push } from '@/core/platform/push';
import { useApp } from '@/core/store';

import { Counters } from './Counters';
import { Graphics } from './GraphicsLinkView';
import { Lessons } from './Lessons';
import { MissionView } from './MissionView';
import { Panel } from './Panel';
import { RoadMap } from './RoadMap';
import { ProgramReminderView } from './reminders';
import { SalePages } from './SalePages';
import { SampleDashboardReply as sample } from './SampleDashboardReply';
import { SampleRanking } from './SampleRanking';
import { TodayActions2 } from './TodayActions2';
import { Tour } from './Tour';
import { WealthWallet2 } from './WealthWallet2';

const tabs = [{ title: 'Leaderboard' }, { title: 'Graphic Links' }, { title: 'Affiliate Links' }];
const events = { 'Summit Weekend': 'photos/summit.jpg', 'A morning by the sea': 'photos/sea.jpg' };
const { dashboard_data: data, client_dashboard_setting: texts } = sample;
const openFirstMission = () => openScreen('missionDetailScreen', { missionId: 'mission-money-mindset' });

/** Another form of the home, shown with sample data, and a tour for those who are new. */
export function MissionContol() {
  const [tab, setTab] = useState(0);
  const [filmEnd, setFilmEnd] = useState(0);
  const { width } = useWindowDimensions();
  const coins = useApp(state => state.member?.coins_count);
  useEffect(() => {
    void push.askPermission();
  }, []);
  return (
    <RootView>
      <NewHeader hideback />
      <ScrollView contentContainerStyle={styles.page}>
        <MyText type="B" fontSize={20} role="heading">
          Welcome to Mission Control
        </MyText>
        <View
          onLayout={({ nativeEvent: { layout } }) => setFilmEnd(headerHeight + layout.y + layout.height + 10)}
        >
          <Image source={film} style={styles.film} resizeMode="cover" />
        </View>
        <RoadMap data={data} coins={coins} />
        <TodayActions2 onPress={openFirstMission} />
        <MissionView onPress={openFirstMission} />
        <MissionView title="VORN - 2" level="Kestrix" coins="1.1K" days={30} onPress={openFirstMission} />
        <Panel title="Events coming up">
          <PictureSlider
            pictures={Object.values(events).map(key => Imagesdomain + key)}
            titles={Object.keys(events)}
            width={width - 40}
            defaultHeight={200}
          />
        </Panel>
        <WealthWallet2 />
        {data.program_list_with_expiry.map(programme => (
          <ProgramReminderView key={programme._id} programme={programme} icon={texts.program_update_alert} />
        ))}
        <Counters reply={sample} />
        <Lessons data={data} lockText={texts.lesson_lock_text} />
        <Tabs list={tabs} tab={tab} changeTab={setTab} />
        {tab === 0 && <SampleRanking />}
        {tab === 1 && (
          <Panel title="Graphic Links">
            <Graphics list={sample.graphics} isFramed />
          </Panel>
        )}
        {tab === 2 && <SalePages list={sample.sale_pages} />}
      </ScrollView>
      <Tour filmEnd={filmEnd} />
    </RootView>
  );
}

const headerHeight = 50;
const styles = StyleSheet.create({
  page: { paddingHorizontal: 10, paddingBottom: 30 },
  film: { width: '100%', height: 230, marginTop: 10, borderRadius: 10 },
});
