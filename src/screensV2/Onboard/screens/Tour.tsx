import { StyleSheet, View } from 'react-native';

import { CrossBtn } from '@/components/layout/CrossBtn';
import { RootView } from '@/components/layout/RootView';
import { goBack } from '@/core/navigation';
import type { ScreenProps } from '@/core/screenParams';

import { StartMissionButton } from '../parts/StartMissionButton';

/** A new member watches what the app can do. */
export function Tour({ route }: ScreenProps<'apptour'>) {
  return (
    <RootView hideCart>
      <View style={styles.video} />
      <View style={styles.foot}>
        <StartMissionButton mission={route.params?.mission} />
      </View>
      <View style={styles.close}>
        <CrossBtn onPress={goBack} />
      </View>
    </RootView>
  );
}

const styles = StyleSheet.create({
  video: { flex: 1 },
  foot: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 20, paddingBottom: 20 },
  close: { position: 'absolute', top: 10, right: 10 },
});
