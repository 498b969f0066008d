import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { showAlert } from '@/core/feedback';
import { openScreen, replaceScreen } from '@/core/navigation';
import { useApp } from '@/core/store';

import { mistakeInPerson } from '../fieldChecks';
import { useBusy } from '../hooks/useBusy';
import { useFieldOrder } from '../hooks/useFieldOrder';
import { usePersonForm } from '../hooks/usePersonForm';
import { EntryPage } from '../parts/EntryPage';
import { LinkLine, ProgrammeText } from '../parts/EntryText';
import { PersonInputs } from '../parts/PersonInputs';
import { currentNewcomer, signUpSocially } from '../signUp';

/** Somebody new from Google or Apple confirms the name and gives a mobile number. */
export function MobileNumber() {
  const heading = useApp(state => state.mobileSettings?.signup_page_top_heading_text);
  const [newcomer] = useState(currentNewcomer);
  const person = usePersonForm(newcomer);
  const field = useFieldOrder();
  const { busy, run } = useBusy<'form'>();

  useEffect(() => {
    if (!newcomer) replaceScreen('signupScreen');
  }, [newcomer]);

  const btn_signUp = () => {
    const mistake = mistakeInPerson(person.fields);
    if (mistake) return showAlert('Alert', mistake);
    Keyboard.dismiss();
    if (newcomer) void run('form', () => signUpSocially(person.fields, newcomer));
  };

  return (
    <EntryPage isBusy={busy !== undefined}>
      <ProgrammeText html={heading} />
      <PersonInputs {...person} field={field} />
      <NewGradientButton title="Sign up" marginTop={25} loading={busy === 'form'} onPress={btn_signUp} />
      <LinkLine text="Back to?  " link="Login" onPress={() => openScreen('login')} />
    </EntryPage>
  );
}
