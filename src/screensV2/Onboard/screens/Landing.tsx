import { StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { NewOutlinedButton } from '@/components/buttons/NewOutlinedButton';
import { OrivelLogo } from '@/components/images/OrivelLogo';
import { MyText } from '@/components/text/MyText';
import { openScreen } from '@/core/navigation';
import { useApp } from '@/core/store';

import { useBusy } from '../hooks/useBusy';
import { BarePage } from '../parts/EntryPage';
import { ProgrammeText } from '../parts/EntryText';
import { SocialButtons } from '../parts/SocialButtons';
import { onSignUp, signInSocially } from '../signIn';

/** Somebody without a session chooses a way into the app. */
export function Landing() {
  const settings = useApp(state => state.mobileSettings);
  const landing = settings?.app_landingscreen_settings;
  const { busy, run } = useBusy<'social'>();
  return (
    <BarePage isSharp isLoading={busy !== undefined}>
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
    </BarePage>
  );
}

const styles = StyleSheet.create({
  welcome: { flex: 1, minHeight: 200, paddingTop: '25%', paddingBottom: 30 },
});
