import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import { browserLetters, fieldBox } from './FieldInput';
import { FieldLabel, type FieldLabelProps } from './FieldLabel';

type Props = Pick<FieldLabelProps, 'label' | 'labelColor' | 'labelNode'> & {
  value?: string;
  placeholder?: string;
  onPress?: () => unknown;
  icon?: ImageSourcePropType;
  iconColor?: string;
  /** For a field whose `customView` can be pressed itself: then the icon calls this, and the label `onPress`. */
  onIconPress?: () => unknown;
  /** Drawn in place of the text. */
  customView?: () => ReactNode;
  multiline?: boolean;
  style?: StyleProp<TextStyle>;
  rootStyle?: StyleProp<ViewStyle>;
};

/** Looks like a field and opens a picker when it is pressed. */
export function MyToucahleTextField({
  label,
  labelColor,
  labelNode,
  value = '',
  placeholder = '',
  onPress,
  icon,
  iconColor = colors.silver,
  onIconPress,
  customView,
  multiline = false,
  style,
  rootStyle,
}: Props) {
  const picture = icon && <Image source={icon} style={styles.icon} tintColor={iconColor} />;
  const caption = <FieldLabel {...{ label, labelColor, labelNode }} />;
  const row = (
    <View style={[styles.row, multiline && styles.high, rootStyle]}>
      <View style={styles.content}>
        {customView ? (
          customView()
        ) : (
          <MyText
            type="M"
            fontSize={browserLetters}
            numberOfLines={multiline ? undefined : 1}
            maxFontSizeMultiplier={multiline ? undefined : 1.3}
            color={value ? colors.white : colors.placeholder}
            style={style}
          >
            {value || placeholder}
          </MyText>
        )}
      </View>
      {onIconPress ? (
        <Touchable style={styles.iconArea} onPress={onIconPress} aria-label={label || 'Choose'}>
          {picture}
        </Touchable>
      ) : (
        picture && <View style={styles.iconArea}>{picture}</View>
      )}
    </View>
  );
  if (onIconPress)
    return (
      <View>
        {onPress ? <Touchable onPress={onPress}>{caption}</Touchable> : caption}
        {row}
      </View>
    );
  // The picker takes the place of the keyboard
  const open = () => {
    Keyboard.dismiss();
    return onPress?.();
  };
  return (
    <Touchable onPress={open} disabled={!onPress} aria-label={customView ? label : undefined}>
      {caption}
      {row}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...fieldBox,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.boxColor,
  },
  high: { height: 150, alignItems: 'flex-start', paddingVertical: 10 },
  content: { flex: 1 },
  iconArea: { width: 30, minHeight: 40, alignItems: 'flex-end', justifyContent: 'center' },
  icon: { width: 15, height: 15 },
});
