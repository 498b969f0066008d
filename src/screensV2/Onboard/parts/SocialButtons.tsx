import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import apple from '@/assets/icons/apple.png';
import google from '@/assets/icons/google.png';
import { Touchable } from '@/components/buttons/Touchable';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import {
  type GoogleClients,
  hasAppleSignIn,
  type SocialSignInData,
  signInWithApple,
  signInWithGoogle,
} from '@/core/platform/signIn';
import { storage } from '@/core/platform/storage';
import { StorageKey } from '@/core/session/storageKeys';
import { colors } from '@/core/theme';

type Props = { onSuccess: (person: SocialSignInData) => unknown };

/** The ways in without a password, under their divider. */
export const SocialButtons = ({ onSuccess }: Props) => (
  <>
    <View style={styles.divider}>
      <View style={styles.rule} />
      <MyText fontSize={13} color={colors.silver}>
        {'  Or Continue with  '}
      </MyText>
      <View style={styles.rule} />
    </View>
    <View style={styles.row}>
      <GoogleButton onSuccess={onSuccess} />
      {hasAppleSignIn && <AppleButton onSuccess={onSuccess} />}
    </View>
  </>
);

function GoogleButton({ onSuccess }: Props) {
  const onLoginPress = async () => {
    const result = await signInWithGoogle(await googleClients());
    if (!result) return;
    if ('problem' in result) showAlert('Alert', result.problem);
    else onSuccess(result);
  };
  return <ProviderButton title="Google" icon={google} onPress={onLoginPress} />;
}

/** The ids come with the settings of the last start. */
async function googleClients() {
  const text = await storage.getItem(StorageKey.calendarSettings).catch(() => null);
  return text ? (JSON.parse(text) as GoogleClients) : undefined;
}

function AppleButton({ onSuccess }: Props) {
  const onLoginPress = async () => {
    const person = await signInWithApple();
    if (person) onSuccess(person);
  };
  return <ProviderButton title="Apple" icon={apple} tint={colors.white} onPress={onLoginPress} />;
}

type ButtonProps = { title: string; icon: ImageSourcePropType; tint?: string; onPress: () => unknown };

const ProviderButton = ({ title, icon, tint, onPress }: ButtonProps) => (
  <Touchable style={styles.button} onPress={onPress}>
    <Image source={icon} style={styles.icon} tintColor={tint} resizeMode="contain" />
    <MyText type="M">{title}</MyText>
  </Touchable>
);

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', marginTop: 30 },
  rule: { flex: 1, height: 1, backgroundColor: `${colors.white}33` },
  row: { flexDirection: 'row', gap: 10, marginTop: 20 },
  button: {
    flex: 1,
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: `${colors.white}33`,
    backgroundColor: `${colors.white}11`,
  },
  icon: { width: 20, height: 20 },
});
