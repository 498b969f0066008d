import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import background from '@/assets/brand/welcome-bg.png';
import { hideLaunchScreen } from '@/core/platform/launchScreen';
import { subscribeToLinks } from '@/core/platform/links';
import { colors } from '@/core/theme';

import { SplashAnimation } from '../parts/SplashAnimation';
import { keepLink, preloadBackground, start } from '../start';

const waitBeforeStart = 2000;

/** The member sees the app's mark while it finds out who they are. */
export function SplashScreen() {
  useEffect(() => {
    let isShown = true;
    void preloadBackground().catch(() => {});
    const endLinks = subscribeToLinks(keepLink);
    const endLaunch = hideLaunchScreen();
    const timer = setTimeout(() => void start(() => isShown), waitBeforeStart);
    return () => {
      isShown = false;
      endLinks();
      endLaunch();
      clearTimeout(timer);
    };
  }, []);
  return (
    <View style={styles.screen}>
      <Image source={background} style={styles.picture} resizeMode="cover" />
      <View style={styles.shade}>
        <SplashAnimation />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  // The picture's own size would come before the edges
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  shade: { flex: 1, overflow: 'hidden', backgroundColor: `${colors.black}AA` },
});
