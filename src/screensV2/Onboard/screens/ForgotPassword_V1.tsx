import { useState } from 'react';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { NewInput } from '@/components/fields/NewInput';
import { showAlert } from '@/core/feedback';
import { openScreen } from '@/core/navigation';
import { call, succeeded } from '@/core/server';

import { sendEmailCode } from '../api';
import { mistakeInEmail } from '../fieldChecks';
import { useBusy } from '../hooks/useBusy';
import { EntryPage } from '../parts/EntryPage';
import { LinkLine, StepHeading } from '../parts/EntryText';

/** A member who has forgotten the password asks for a code by e-mail. */
export function ForgotPassword_V1() {
  const [txtEmail, setEmail] = useState('');
  const { busy, run } = useBusy<'sending'>();

  const SendFunction = () => {
    const mistake = mistakeInEmail(txtEmail);
    if (mistake) return showAlert('Alert', mistake);
    const email = txtEmail.trim();
    void run('sending', async () => {
      const reply = await call(sendEmailCode, { email });
      if (succeeded(reply)) openScreen('optScreen', { email });
      else showAlert('Alert', reply.message);
    });
  };

  return (
    <EntryPage isBusy={busy !== undefined}>
      <StepHeading title="Forgot Password" text="Please enter email" />
      <NewInput
        isEmail
        autoFocus
        placeholder="Email"
        value={txtEmail}
        onChangeText={setEmail}
        autoComplete="email"
        returnKeyType="go"
        onSubmitEditing={SendFunction}
      />
      <NewGradientButton title="Next" marginTop={25} loading={busy !== undefined} onPress={SendFunction} />
      <LinkLine text="Back to? " link="Login" onPress={() => openScreen('login')} />
    </EntryPage>
  );
}
