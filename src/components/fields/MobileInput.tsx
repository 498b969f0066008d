import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import arrow from '@/assets/icons/playbtn.png';
import { colors } from '@/core/theme';

import { CountryButton } from './CountryButton';
import { CountryModal } from './CountryModal';
import type { CountryEntry } from './countries';
import { InputRow, type InputRowProps } from './InputRow';

type Props = InputRowProps & {
  countrySelected?: CountryEntry;
  onCountryChange?: (country: CountryEntry) => void;
};

/** The phone number of the sign-up screens. Its screen keeps the country. */
export function MobileInput({ countrySelected, onCountryChange, ...rest }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <>
      <InputRow
        {...rest}
        keyboardType="phone-pad"
        autoCapitalize="none"
        maxLength={15}
        before={
          <CountryButton country={countrySelected} style={styles.country} onPress={() => setIsChoosing(true)}>
            <Image source={arrow} style={styles.arrow} tintColor={colors.white} />
          </CountryButton>
        }
      />
      <CountryModal
        isVisible={isChoosing}
        closeModal={() => setIsChoosing(false)}
        selectCountry={onCountryChange}
      />
    </>
  );
}

const styles = StyleSheet.create({
  country: { height: 45, paddingHorizontal: 10, marginRight: 10 },
  arrow: { width: 8, height: 8, transform: [{ rotate: '90deg' }] },
});
