import { Image, StyleSheet, View } from 'react-native';

import google from '@/assets/icons/google.png';
import { Touchable } from '@/components/buttons/Touchable';
import { ProgressImage } from '@/components/images/ProgressImage';
import { CrossBtn } from '@/components/layout/CrossBtn';
import { MyText } from '@/components/text/MyText';
import type { GoogleAccount } from '@/core/records/calendar';
import { colors } from '@/core/theme';

type Props = { account?: GoogleAccount; onLink: () => unknown; onUnlink: () => unknown };

/** The linked Google account, or the way to link one. */
export const GoogleLink = ({ account, onLink, onUnlink }: Props) =>
  account ? (
    <View style={styles.account}>
      {!!account.picture && (
        <ProgressImage source={{ uri: account.picture }} style={styles.picture} imageStyle={styles.picture} />
      )}
      <View style={styles.names}>
        <MyText numberOfLines={1}>{account.name}</MyText>
        <MyText fontSize={12} numberOfLines={1}>
          {account.email}
        </MyText>
      </View>
      <CrossBtn
        size={20}
        iconSize={9}
        backgroundColor={colors.delete}
        aria-label="Remove this account"
        onPress={onUnlink}
      />
    </View>
  ) : (
    <Touchable style={styles.button} onPress={onLink}>
      <Image source={google} style={styles.sign} resizeMode="contain" />
      <MyText type="M" color={colors.black}>
        Sync with Google Calendar
      </MyText>
    </Touchable>
  );

const styles = StyleSheet.create({
  account: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', maxWidth: '100%', gap: 10 },
  picture: { width: 40, height: 40, borderRadius: 20 },
  names: { flexShrink: 1 },
  button: {
    height: 40,
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.black,
    backgroundColor: colors.white,
  },
  sign: { width: 20, height: 20 },
});
