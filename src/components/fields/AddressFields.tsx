import arrow from '@/assets/icons/down2.png';
import { colors } from '@/core/theme';

import type { Address } from './address';
import { MyTextField2 } from './MyTextField2';
import { MyToucahleTextField } from './MyToucahleTextField';

type Props = { address: Address; onChange: (changes: Partial<Address>) => void; onCountry: () => void };

const fields = [
  { name: 'city', label: 'Town or City' },
  { name: 'state', label: 'State' },
  { name: 'street', label: 'Street Address 1' },
  { name: 'street2', label: 'Street Address 2' },
  { name: 'zip_code', label: 'Area Code' },
] as const;

/** The fields of one address. */
export const AddressFields = ({ address, onChange, onCountry }: Props) => (
  <>
    <MyToucahleTextField
      label="Country"
      placeholder="Choose a country"
      value={address.country && `${address.country.flag} ${address.country.name}`}
      icon={arrow}
      iconColor={colors.golden}
      onPress={onCountry}
    />
    {fields.map(({ name, label }) => (
      <MyTextField2
        key={name}
        label={label}
        value={address[name]}
        onChangeText={text => onChange({ [name]: text })}
      />
    ))}
  </>
);
