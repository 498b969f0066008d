import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { NewOutlinedButton } from '@/components/buttons/NewOutlinedButton';
import { OrivelLogo } from '@/components/images/OrivelLogo';
import { FormScroll } from '@/components/layout/FormScroll';
import { RootImageView } from '@/components/layout/RootImageView';
import { CustomLoader } from '@/components/states/CustomLoader';
import { MyText } from '@/components/text/MyText';
import { openScreen } from '@/core/navigation';
import { useApp } from '@/core/store';
import { colors } from '@/core/theme';

import { useBusy } from '../hooks/useBusy';
import { ProgrammeText } from '../parts/EntryText';
import { SocialButtons } from '../parts/SocialButtons';
import { onSignUp, signInSocially } from '../signIn';

/** Somebody without a session chooses a way into the app. */
export function Landing() {
  const settings = useApp(state => state.mobileSettings);
  const landing = settings?.app_landingscreen_settings;
  const { busy, run } = useBusy<'social'>();
  return (
    <RootImageView blurRadius={0}>
      <LinearGradient colors={shade} locations={[0, 0.45, 0.75]} style={styles.shade} />
      <View style={[styles.fill, busy && styles.covered]} pointerEvents={busy ? 'none' : 'auto'}>
        <FormScroll contentStyle={styles.column}>
          <View style={styles.welcome}>
            <MyText fontSize={32} align="center" role="heading">
              Welcome To
            </MyText>
            <OrivelLogo marginTop={15} />
          </View>
          <NewGradientButton title={landing?.button_text || 'Get Started'} onPress={onSignUp} />
          <NewOutlinedButton title="Login" onPress={() => openScreen('login')} />
          <SocialButtons onSuccess={person => run('social', () => signInSocially(person))} />
          <ProgrammeText html={landing && settings?.login_page_text} />
        </FormScroll>
      </View>
      {busy && <CustomLoader />}
    </RootImageView>
  );
}

const shade = [`${colors.black}55`, `${colors.black}33`, `${colors.black}DD`] as const;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  covered: { opacity: 0.3 },
  shade: StyleSheet.absoluteFill,
  column: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 20, paddingBottom: 30 },
  welcome: { flex: 1, minHeight: 200, paddingTop: '25%', paddingBottom: 30 },
});
