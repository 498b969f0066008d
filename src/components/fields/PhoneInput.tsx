import { useState } from 'react';
import { Image, StyleSheet, TextInput, View } from 'react-native';

import arrow from '@/assets/icons/down2.png';
import { colors, theme } from '@/core/theme';

import { CountryButton } from './CountryButton';
import { CountryModal } from './CountryModal';
import type { CountryEntry } from './countries';
import { plainKeyboard } from './FieldInput';
import { numberSoFar, startingPhone } from './phone';

type Props = {
  /** The stored number, calling code first. Read once. */
  value?: string;
  /** Called with the whole number in digits, calling code first; "" when the field is cleared. */
  onChange?: (number: string) => void;
  onCountryChange?: (country: CountryEntry) => void;
  hideArrow?: boolean;
  /** The name of the country to begin with when `value` gives none. */
  userCountry?: string;
  /** Chooses this country whenever it changes. */
  selectCounrtyCode?: CountryEntry;
};

/** The phone number of a profile or an order. */
export function PhoneInput({
  value,
  onChange,
  onCountryChange,
  hideArrow = false,
  userCountry,
  selectCounrtyCode,
}: Props) {
  const [start] = useState(() => startingPhone(value, userCountry));
  const [local, setLocal] = useState(start.local);
  const [country, setCountry] = useState(selectCounrtyCode ?? start.country);
  const [isChoosing, setIsChoosing] = useState(false);
  const [given, setGiven] = useState(selectCounrtyCode);
  if (given?.code !== selectCounrtyCode?.code) {
    setGiven(selectCounrtyCode);
    if (selectCounrtyCode) setCountry(selectCounrtyCode);
  }

  const report = (number: string, of: CountryEntry) => onChange?.(number && numberSoFar(of, number));
  const type = (text: string) => {
    setLocal(text);
    report(text, country);
  };
  const choose = (chosen: CountryEntry) => {
    setCountry(chosen);
    // A calling code alone is no number: a form might save it over the stored one
    if (local) report(local, chosen);
    onCountryChange?.(chosen);
  };

  return (
    <View style={styles.row}>
      <CountryButton country={country} type="M" style={styles.country} onPress={() => setIsChoosing(true)}>
        <Image source={arrow} style={styles.arrow} tintColor={hideArrow ? colors.tranparent : colors.white} />
      </CountryButton>
      <TextInput
        maxFontSizeMultiplier={1.2}
        {...plainKeyboard}
        value={local}
        onChangeText={type}
        keyboardType="phone-pad"
        autoCapitalize="none"
        maxLength={17}
        selectionColor={colors.white}
        aria-label="Phone number"
        style={styles.input}
      />
      <CountryModal isVisible={isChoosing} closeModal={() => setIsChoosing(false)} selectCountry={choose} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 5,
    borderColor: colors.boxBorder,
    backgroundColor: colors.box2,
  },
  country: { width: 90, height: 40 },
  arrow: { width: 15, height: 15 },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: colors.white,
    fontFamily: theme.fonts.medium,
  },
});
