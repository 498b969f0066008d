import { DarkTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { LayerHost } from '@/components/layers/LayerHost';
import { navigationRef } from '@/core/navigation';
import { KeyboardProvider } from '@/core/platform/keyboard';
import { restoreTimeZones } from '@/core/store';
import { colors } from '@/core/theme';
import { useFonts } from '@/core/theme/fonts';
import { MainStack } from '@/navigation/MainStack';

/** The root: the navigator, and above it the layer of alerts and sheets. */
export function App() {
  useFonts();
  useEffect(() => {
    void restoreTimeZones();
  }, []);
  return (
    <KeyboardProvider>
      <View style={styles.app}>
        <StatusBar barStyle="light-content" />
        <NavigationContainer
          ref={navigationRef}
          theme={DarkTheme}
          documentTitle={{ formatter: () => 'Orivel' }}
        >
          <MainStack />
        </NavigationContainer>
        <LayerHost />
      </View>
    </KeyboardProvider>
  );
}

const styles = StyleSheet.create({ app: { flex: 1, backgroundColor: colors.black } });
