import { StyleSheet, View } from 'react-native';

import icon from '@/assets/icons/shield.png';
import { Icon } from '@/components/images/Icon';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

/** Stands in place of the actions while moderators look at what a member wrote. */
export const ReviewNotice = ({ of }: { of: 'post' | 'comment' }) => (
  <View style={styles.box}>
    <Icon source={icon} size={20} color={colors.danger} />
    <MyText type="M" isItalic fontSize={12} style={styles.text}>
      {`Your ${of} is currently under review as it does not meet the required guidelines. Please wait a little while. Thank you for your patience!`}
    </MyText>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 5,
    backgroundColor: `${colors.delete}22`,
  },
  text: { flex: 1, lineHeight: 17 },
});
