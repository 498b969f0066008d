import { StyleSheet, View } from 'react-native';

import { MobileInput } from '@/components/fields/MobileInput';
import { NewInput } from '@/components/fields/NewInput';

import type { PersonForm } from '../hooks/usePersonForm';

/** Name and mobile number: what every new account needs. */
export const PersonInputs = ({ fields, change }: PersonForm) => (
  <>
    <View style={styles.names}>
      <View style={styles.name}>
        <NewInput
          placeholder="First Name *"
          value={fields.firstName}
          onChangeText={firstName => change({ firstName })}
          autoComplete="given-name"
        />
      </View>
      <View style={styles.name}>
        <NewInput
          placeholder="Last Name *"
          value={fields.lastName}
          onChangeText={lastName => change({ lastName })}
          autoComplete="family-name"
        />
      </View>
    </View>
    <MobileInput
      placeholder="Mobile Number *"
      value={fields.phoneNumber}
      onChangeText={phoneNumber => change({ phoneNumber })}
      countrySelected={fields.country}
      onCountryChange={country => change({ country })}
    />
  </>
);

const styles = StyleSheet.create({
  names: { flexDirection: 'row', gap: 10, marginTop: 20 },
  name: { flex: 1 },
});
