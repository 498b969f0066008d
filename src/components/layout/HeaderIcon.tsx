import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { CountBadge } from '@/components/states/CountBadge';
import { colors } from '@/core/theme';

type Props = {
  icon: ImageSourcePropType;
  action?: () => unknown;
  count?: number;
  /** What the button does, for those who can't see its picture. */
  label: string;
  hint?: string;
  iconColor?: string;
  backgroundColor?: string;
  marginRight?: number;
  size?: number;
  iconSize?: number;
};

/** A round button with a picture and a count of what is new, for headers and rows. */
export const HeaderIcon = ({
  icon,
  action,
  count,
  label,
  hint,
  iconColor = colors.primary2,
  backgroundColor = colors.lightGolden2,
  marginRight = 10,
  size = 35,
  iconSize = 17,
}: Props) => (
  <View style={{ marginRight }}>
    <Touchable
      style={[styles.button, { backgroundColor, width: size, height: size, borderRadius: size / 2 }]}
      hitSlop={around}
      onPress={action}
      aria-label={label}
      accessibilityHint={hint}
    >
      <Icon source={icon} size={iconSize} color={iconColor} />
    </Touchable>
    <CountBadge count={count} />
  </View>
);

// Not so far to the sides that it would take its neighbour's presses
const around = { top: 15, bottom: 15, left: 5, right: 5 };
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
});
