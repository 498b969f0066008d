import arrow from '@/assets/icons/down2.png';
import { FormPart } from '@/components/layout/FormScroll';
import { colors } from '@/core/theme';

import { type Address, addressPart, type Place } from './address';
import { MyTextField2 } from './MyTextField2';
import { MyToucahleTextField } from './MyToucahleTextField';

type Props = {
  place: Place;
  address: Address;
  onChange: (changes: Partial<Address>) => void;
  onCountry: () => void;
};

const fields = [
  { name: 'city', label: 'Town or City' },
  { name: 'state', label: 'State' },
  { name: 'street', label: 'Street Address 1' },
  { name: 'street2', label: 'Street Address 2' },
  { name: 'zip_code', label: 'Area Code' },
] as const;

/** The fields of one address. */
export const AddressFields = ({ place, address, onChange, onCountry }: Props) => (
  <>
    <FormPart name={addressPart(place, 'country')}>
      <MyToucahleTextField
        label="Country"
        placeholder="Choose a country"
        value={address.country && `${address.country.flag} ${address.country.name}`}
        icon={arrow}
        iconColor={colors.golden}
        onPress={onCountry}
      />
    </FormPart>
    {fields.map(({ name, label }) => (
      <FormPart key={name} name={addressPart(place, name)}>
        <MyTextField2 label={label} value={address[name]} onChangeText={text => onChange({ [name]: text })} />
      </FormPart>
    ))}
  </>
);
