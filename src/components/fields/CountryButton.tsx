import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { MyText } from '@/components/text/MyText';

import type { CountryEntry } from './countries';

type Props = {
  country: CountryEntry | undefined;
  type?: string;
  /** The arrow behind the code. */
  children: ReactNode;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** The flag and the calling code before a phone number. */
export const CountryButton = ({ country, type, children, style, onPress }: Props) => (
  <Touchable
    style={[styles.button, style]}
    onPress={onPress}
    aria-label={country ? `Country: ${country.name} ${country.dial_code}` : 'Country'}
  >
    <MyText type={type} numberOfLines={1} maxFontSizeMultiplier={1.2}>
      {country && `${country.flag} ${country.dial_code}`}
    </MyText>
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
});
