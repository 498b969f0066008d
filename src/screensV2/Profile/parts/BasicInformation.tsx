import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import arrow from '@/assets/icons/down2.png';
import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { AddressFields } from '@/components/fields/AddressFields';
import type { Address } from '@/components/fields/address';
import { CountryModal } from '@/components/fields/CountryModal';
import type { CountryEntry } from '@/components/fields/countries';
import { DateTimeField } from '@/components/fields/DateTimeField';
import { MyTextField2 } from '@/components/fields/MyTextField2';
import { MyToucahleTextField } from '@/components/fields/MyToucahleTextField';
import { PhoneInput } from '@/components/fields/PhoneInput';
import { Collapsible } from '@/components/layout/Collapsible';
import { FormPart } from '@/components/layout/FormScroll';
import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

import { currencies, type ProfileForm, postalOf } from '../profile';
import { CurrencyModal } from './CurrencyModal';
import { TimezoneModal } from './TimezoneModal';

type Props = {
  form: ProfileForm;
  timeZones: string[];
  /** The member has come to choose another one. */
  isForTimeZone?: boolean;
  onChange: (changes: Partial<ProfileForm>) => void;
  onTimeZone: (zone: string) => void;
};
type SheetName = 'home' | 'postal' | 'zone' | 'currency';

/** The first page of the profile: who the member is, and where. */
export function BasicInformation(props: Props) {
  const { form, timeZones, isForTimeZone, onChange, onTimeZone } = props;
  const [sheet, setSheet] = useState<SheetName | undefined>(isForTimeZone ? 'zone' : undefined);
  const [phoneCountry, setPhoneCountry] = useState<CountryEntry>();
  const close = () => setSheet(undefined);

  const field = (name: 'first_name' | 'last_name' | 'email' | 'member_biography', label: string) => ({
    label,
    value: form[name],
    onChangeText: (text: string) => onChange({ [name]: text }),
  });
  const editHome = (changes: Partial<Address>) => onChange({ home: { ...form.home, ...changes } });
  const editPostal = (changes: Partial<Address>) => onChange({ postal: { ...postalOf(form), ...changes } });
  const choose = (country: CountryEntry) => {
    if (sheet === 'postal') return editPostal({ country });
    editHome({ country });
    if (!form.contact_number) setPhoneCountry(country);
  };
  const currency = currencies.find(({ name }) => name === form.currency);

  return (
    <>
      <View style={styles.pair}>
        <FormPart name="first_name" style={styles.half}>
          <MyTextField2 {...field('first_name', 'First Name*')} />
        </FormPart>
        <FormPart name="last_name" style={styles.half}>
          <MyTextField2 {...field('last_name', 'Last Name*')} />
        </FormPart>
      </View>
      <FormPart name="email">
        <MyTextField2 {...field('email', 'Email*')} keyboardType="email-address" />
      </FormPart>
      <View style={styles.phone}>
        <MyText>Phone Number</MyText>
        <PhoneInput
          value={form.contact_number}
          selectCounrtyCode={phoneCountry}
          onChange={contact_number => onChange({ contact_number })}
          onCountryChange={country => {
            setPhoneCountry(country);
            if (!form.home.country) editHome({ country });
          }}
        />
      </View>
      <DateTimeField mode="date" label="Date of Birth" value={form.dob} onChange={dob => onChange({ dob })} />
      <AddressFields
        place="home"
        address={form.home}
        onChange={editHome}
        onCountry={() => setSheet('home')}
      />
      <View>
        <MyCheckbox
          noSpace
          label="Default Postal Address"
          value={form.isSameForPost}
          onPress={() => onChange({ isSameForPost: !form.isSameForPost, postal: postalOf(form) })}
        />
        <Collapsible isOpen={!form.isSameForPost}>
          <View style={styles.group} role="group" aria-label="Postal Address">
            <MyText type="M" color={colors.golden}>
              Postal Address
            </MyText>
            <AddressFields
              place="postal"
              address={postalOf(form)}
              onChange={editPostal}
              onCountry={() => setSheet('postal')}
            />
          </View>
        </Collapsible>
      </View>
      <MyToucahleTextField
        label="Time Zone*"
        value={form.time_zone}
        icon={arrow}
        iconColor={colors.golden}
        onPress={() => setSheet('zone')}
      />
      <MyToucahleTextField
        label="Currency for 90 Day Tracker"
        value={currency && `${currency.value} (${currency.name})`}
        icon={arrow}
        iconColor={colors.golden}
        onPress={() => setSheet('currency')}
      />
      <MyTextField2 {...field('member_biography', 'Biography')} multiline style={styles.biography} />

      <CountryModal
        isVisible={sheet === 'home' || sheet === 'postal'}
        closeModal={close}
        selectCountry={choose}
      />
      <TimezoneModal isVisible={sheet === 'zone'} closeModal={close} list={timeZones} onSelect={onTimeZone} />
      <CurrencyModal
        isVisible={sheet === 'currency'}
        current={form.currency}
        onClose={close}
        onSelect={name => onChange({ currency: name })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
  phone: { gap: 5 },
  group: {
    gap: 12,
    marginTop: 5,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.tabDisbaleColor,
  },
  biography: { height: 80 },
});
