import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import { openScreen, replaceScreen } from '@/core/navigation';
import { colors } from '@/core/theme';

import { useBusy } from '../hooks/useBusy';
import { useResendTimer } from '../hooks/useResendTimer';
import { CodeBoxes } from '../parts/CodeBoxes';
import { EntryPage } from '../parts/EntryPage';
import { LinkLine, StepHeading } from '../parts/EntryText';
import { currentAttempt, sendSms, verifyCode } from '../signUp';

/** A guest types the code that has come by SMS, and the account is made. */
export function PhoneVerification() {
  const [number] = useState(() => currentAttempt()?.request.contact_number);
  const [code, setCode] = useState('');
  const { timeLeft, startTimer } = useResendTimer();
  const { busy, run } = useBusy<'code' | 'resend'>();

  useEffect(() => {
    if (!number) replaceScreen('signupScreen');
  }, [number]);

  const verify = () => {
    if (code.length < 6) return showAlert('Alert', 'Please enter 6 digit code');
    void run('code', () => verifyCode(code));
  };
  const resend = () =>
    run('resend', async () => {
      if (!(await sendSms())) return;
      startTimer();
      setCode(''); // an earlier code no longer counts
    });

  return (
    <EntryPage isBusy={busy !== undefined}>
      <StepHeading title="Verify Phone Number" text={`Please enter 6 digit OTP sent to \n +${number}`} />
      <CodeBoxes code={code} onChange={setCode} />
      {timeLeft ? (
        <View style={styles.wait}>
          <MyText fontSize={13} color={colors.silver}>{`Din't receive code?  resend in ${timeLeft}`}</MyText>
        </View>
      ) : (
        <LinkLine text="Din't receive code?  " link="RESEND" onPress={resend} />
      )}
      <NewGradientButton title="VERIFY" marginTop={25} loading={busy === 'code'} onPress={verify} />
      <LinkLine text="Back to?  " link="Login" onPress={() => openScreen('login')} />
    </EntryPage>
  );
}

const styles = StyleSheet.create({ wait: { alignItems: 'center', marginTop: 25 } });
