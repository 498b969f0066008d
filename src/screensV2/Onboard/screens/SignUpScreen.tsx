import { useState } from 'react';
import { Keyboard } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { NewInput } from '@/components/fields/NewInput';
import { showAlert } from '@/core/feedback';
import { openScreen } from '@/core/navigation';
import { useApp } from '@/core/store';

import { mistakeInSignUp } from '../fieldChecks';
import { useBusy } from '../hooks/useBusy';
import { useFieldOrder } from '../hooks/useFieldOrder';
import { usePersonForm } from '../hooks/usePersonForm';
import { EntryPage } from '../parts/EntryPage';
import { LinkLine, ProgrammeText } from '../parts/EntryText';
import { PersonInputs } from '../parts/PersonInputs';
import { SocialButtons } from '../parts/SocialButtons';
import { enterSocially, signUpByEmail } from '../signUp';

/** A guest makes an account. */
export function SignUpScreen() {
  const settings = useApp(state => state.mobileSettings);
  const person = usePersonForm();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const field = useFieldOrder();
  const { busy, run } = useBusy<'form' | 'social'>();

  const btn_signUp = () => {
    const form = { ...person.fields, email, password };
    const mistake = mistakeInSignUp(form);
    if (mistake) return showAlert('Alert', mistake);
    Keyboard.dismiss();
    void run('form', () => signUpByEmail(form));
  };

  return (
    <EntryPage isBusy={busy !== undefined} isLoading={busy === 'social'}>
      <ProgrammeText html={settings?.signup_page_top_heading_text} />
      <PersonInputs {...person} field={field} />
      <NewInput
        isEmail
        placeholder="Email *"
        value={email}
        onChangeText={setEmail}
        autoComplete="email"
        {...field(3)}
      />
      <NewInput
        isPassword
        placeholder="Password *"
        value={password}
        onChangeText={setPassword}
        autoComplete="new-password"
        {...field(4)}
        returnKeyType="go"
        onSubmitEditing={btn_signUp}
      />
      <NewGradientButton title="Sign up" marginTop={25} loading={busy === 'form'} onPress={btn_signUp} />
      <SocialButtons onSuccess={found => run('social', () => enterSocially(found))} />
      <ProgrammeText html={settings?.signup_page_text} />
      <LinkLine text="Already have an account? " link="Login" onPress={() => openScreen('login')} />
    </EntryPage>
  );
}
