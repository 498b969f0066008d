import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { NewInput } from '@/components/fields/NewInput';
import { showAlert } from '@/core/feedback';
import { closeSocket } from '@/core/live/client';
import { openScreen } from '@/core/navigation';
import { hideLaunchScreen } from '@/core/platform/launchScreen';
import { useApp } from '@/core/store';

import { mistakeInSignIn } from '../fieldChecks';
import { useBusy } from '../hooks/useBusy';
import { useFieldOrder } from '../hooks/useFieldOrder';
import { EntryPage } from '../parts/EntryPage';
import { LinkLine, ProgrammeText } from '../parts/EntryText';
import { SocialButtons } from '../parts/SocialButtons';
import { onSignUp, signInByEmail, signInSocially } from '../signIn';

/** A member signs in. */
export function Login_v1() {
  const settings = useApp(state => state.mobileSettings);
  const [txtEmail, setEmail] = useState('');
  const [txtPassword, setPassword] = useState('');
  const field = useFieldOrder();
  const { busy, run } = useBusy<'email' | 'social'>();

  useEffect(() => {
    closeSocket(); // a session without its settings ends here without a sign-out
    return hideLaunchScreen();
  }, []);

  const LoginFunction = () => {
    const mistake = mistakeInSignIn(txtEmail, txtPassword);
    if (mistake) return showAlert('Alert', mistake);
    Keyboard.dismiss();
    void run('email', () => signInByEmail(txtEmail, txtPassword));
  };

  return (
    <EntryPage isBusy={busy !== undefined} isLoading={busy === 'social'}>
      <ProgrammeText html={settings?.login_page_top_heading_text} />
      <View style={styles.fields}>
        <NewInput
          isEmail
          placeholder="Email *"
          value={txtEmail}
          onChangeText={setEmail}
          autoComplete="email"
          {...field(0)}
        />
        <NewInput
          isPassword
          placeholder="Password *"
          value={txtPassword}
          onChangeText={setPassword}
          autoComplete="current-password"
          {...field(1)}
          returnKeyType="go"
          onSubmitEditing={LoginFunction}
        />
      </View>
      <LinkLine text="Forgot password? " link="Reset" onPress={() => openScreen('forgotPassword')} />
      <NewGradientButton title="Login" marginTop={25} loading={busy === 'email'} onPress={LoginFunction} />
      <SocialButtons onSuccess={person => run('social', () => signInSocially(person))} />
      <ProgrammeText html={settings?.login_page_text} />
      <LinkLine text="Need an account? " link="Sign Up" onPress={onSignUp} />
    </EntryPage>
  );
}

const styles = StyleSheet.create({ fields: { marginTop: 20 } });
