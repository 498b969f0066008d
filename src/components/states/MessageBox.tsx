import { Image, StyleSheet, View } from 'react-native';

import picture from '@/assets/icons/messageBox.png';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

/** Stands in the place of content that is not open to the member yet. */
export const MessageBox = () => (
  <View style={styles.panel}>
    <Image source={picture} style={styles.picture} />
    <MyText type="B" fontSize={18} color={colors.black}>
      Content is not available
    </MyText>
    <MyText fontSize={15} color={colors.silver} align="center" style={styles.text}>
      The access for this content is restricted by admin so you will not be able to view it until it is
      unlocked.
    </MyText>
  </View>
);

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  picture: { width: 200, height: 200, marginTop: -100 },
  text: { marginTop: 10, marginHorizontal: 40 },
});
