import { StyleSheet } from 'react-native';

import { SearchSheet } from '@/components/sheets/SearchSheet';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import { type CountryEntry, searchCountries } from './countries';

type Props = {
  isVisible?: boolean;
  closeModal: () => void;
  selectCountry?: (country: CountryEntry) => void;
  /** False: the rows show the two-letter codes in place of the calling codes. */
  showCountryCode?: boolean;
};

/** Lets the member choose a country, with a search by name. */
export function CountryModal({
  isVisible = false,
  closeModal,
  selectCountry,
  showCountryCode = true,
}: Props) {
  const codeOf = (country: CountryEntry) => (showCountryCode ? country.dial_code : country.code);
  return (
    <SearchSheet
      isVisible={isVisible}
      title="Countries"
      hint="Select your country from list below"
      placeholder="Select your country..."
      searchLabel="Search for a country"
      emptyLabel="No country has this name"
      search={searchCountries}
      nameOf={country => `${country.name} ${codeOf(country)}`}
      keyOf={country => country.code + country.dial_code}
      renderRow={country => (
        <>
          <MyText>{country.flag}</MyText>
          <MyText fontSize={16} color={colors.text} style={styles.name}>
            {country.name}
          </MyText>
          <MyText fontSize={16} color={colors.text}>
            {codeOf(country)}
          </MyText>
        </>
      )}
      onSelect={country => selectCountry?.(country)}
      onClose={closeModal}
    />
  );
}

const styles = StyleSheet.create({ name: { flex: 1, marginHorizontal: 10 } });
