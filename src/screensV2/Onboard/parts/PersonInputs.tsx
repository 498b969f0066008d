import { StyleSheet, View } from 'react-native';

import { MobileInput } from '@/components/fields/MobileInput';
import { NewInput } from '@/components/fields/NewInput';

import type { useFieldOrder } from '../hooks/useFieldOrder';
import type { PersonForm } from '../hooks/usePersonForm';

type Props = PersonForm & { field: ReturnType<typeof useFieldOrder> };

/** Name and mobile number: what every new account needs. */
export const PersonInputs = ({ fields, change, field }: Props) => (
  <>
    <View style={styles.names}>
      <View style={styles.name}>
        <NewInput
          placeholder="First Name *"
          value={fields.firstName}
          onChangeText={firstName => change({ firstName })}
          autoComplete="given-name"
          {...field(0)}
        />
      </View>
      <View style={styles.name}>
        <NewInput
          placeholder="Last Name *"
          value={fields.lastName}
          onChangeText={lastName => change({ lastName })}
          autoComplete="family-name"
          {...field(1)}
        />
      </View>
    </View>
    <MobileInput
      placeholder="Mobile Number *"
      value={fields.phoneNumber}
      onChangeText={phoneNumber => change({ phoneNumber })}
      countrySelected={fields.country}
      onCountryChange={country => change({ country })}
      autoComplete="tel"
      {...field(2)}
    />
  </>
);

const styles = StyleSheet.create({
  names: { flexDirection: 'row', gap: 10, marginTop: 20 },
  name: { flex: 1 },
});
