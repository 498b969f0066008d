import { ScrollView, StyleSheet, View } from 'react-native';

import { MyWebviewNew } from '@/components/html/MyWebviewNew';
import { Header } from '@/components/layout/Header';
import { RecordPage } from '@/components/layout/RecordPage';
import { Player } from '@/components/media/Player';
import { useIsTablet } from '@/components/media/useSize';
import { useRecord } from '@/core/pages/useRecord';
import { contentSetting } from '@/core/session/api';

/** Greets members whose programme has no Mission Control. */
export function Welcome() {
  const { record, state, reload } = useRecord(contentSetting, undefined, { isOnce: true });
  const { client_content_setting, client_dashboard_setting } = record?.content_setting ?? {};
  const isTablet = useIsTablet();
  const video = client_dashboard_setting?.welcome_video_url;
  return (
    <RecordPage
      shape="page"
      request={{ record, state, reload }}
      header={<Header text="Welcome" hideBackBtn />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <MyWebviewNew html={client_content_setting?.dashboard_description} />
        {!!video && (
          <View style={styles.video}>
            <Player url={video} height={isTablet ? undefined : 250} />
          </View>
        )}
      </ScrollView>
    </RecordPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 10, paddingBottom: 30 },
  video: { marginTop: 15 },
});
