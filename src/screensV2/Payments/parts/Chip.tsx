import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/images/Icon';
import { MyText } from '@/components/text/MyText';
import { colors, ownColors } from '@/core/theme';

type Props = { text: string; icon?: ImageSourcePropType; color?: string; fill?: string };

/** A state in a word or two. */
export const Chip = ({ text, icon, color = colors.white, fill = ownColors.subscriptionEnding }: Props) => (
  <View style={[styles.chip, { backgroundColor: fill }]}>
    {icon && <Icon source={icon} size={13} color={color} />}
    <MyText type="M" fontSize={12} color={color}>
      {text}
    </MyText>
  </View>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
});
