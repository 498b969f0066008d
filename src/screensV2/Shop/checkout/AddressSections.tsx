import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import down from '@/assets/icons/chevron_down.png';
import up from '@/assets/icons/chevron_up.png';
import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { Touchable } from '@/components/buttons/Touchable';
import type { CountryEntry } from '@/components/fields/countries';
import { FieldLabel } from '@/components/fields/FieldLabel';
import { MyTextField2 } from '@/components/fields/MyTextField2';
import { PhoneInput } from '@/components/fields/PhoneInput';
import { Icon } from '@/components/images/Icon';
import { Collapsible } from '@/components/layout/Collapsible';
import { FormPart } from '@/components/layout/FormScroll';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import { useShopSettings } from '../records';
import { type CheckoutForm, isSound } from './form';
import { PlaceFields } from './PlaceFields';

type Props = {
  form: CheckoutForm;
  /** What the profile or the order says. Only what can be sent so is ever locked. */
  known: CheckoutForm;
  onChange: (edit: (form: CheckoutForm) => Partial<CheckoutForm>) => void;
  /** An order that was placed keeps its addresses. */
  isLocked: boolean;
};

/** Who pays: folded away until the member wants to see it. What the profile knows of them can't be changed here. */
export function BillingSection(props: Props & { isOpen: boolean; onOpen: (isOpen: boolean) => void }) {
  const { form, known, isOpen, onOpen, onChange, isLocked } = props;
  const texts = useShopSettings();
  const [phoneCountry, setPhoneCountry] = useState<CountryEntry>();
  const summary = [`${form.first_name} ${form.last_name}`.trim(), form.billing.street, form.billing.city]
    .filter(Boolean)
    .join(', ');
  const field = (name: 'first_name' | 'last_name' | 'email', label: string) => (
    <View style={[styles.fill, isSound(name, known) && styles.locked]}>
      <MyTextField2
        label={label}
        value={form[name]}
        editable={!isSound(name, known)}
        keyboardType={name === 'email' ? 'email-address' : undefined}
        onChangeText={text => onChange(() => ({ [name]: name === 'email' ? text.toLowerCase() : text }))}
      />
    </View>
  );
  return (
    <FormPart name="billing" style={styles.box}>
      <Touchable style={styles.heading} aria-expanded={isOpen} onPress={() => onOpen(!isOpen)}>
        <View style={styles.fill}>
          <MyText style={theme.main.heading} role="heading">
            {texts.billing_details_heading}
          </MyText>
          {!isOpen && summary !== '' && (
            <MyText style={theme.main.description} numberOfLines={1}>
              {summary}
            </MyText>
          )}
        </View>
        <Icon source={isOpen ? up : down} size={16} color={colors.primary2} />
      </Touchable>
      <Collapsible isOpen={isOpen}>
        <View style={styles.fields}>
          <View style={styles.row}>
            {field('first_name', 'First Name*')}
            {field('last_name', 'Last Name*')}
          </View>
          {field('email', 'Email*')}
          <View style={isLocked && isSound('contact_number', known) && styles.held}>
            <FieldLabel label="Contact No*" />
            <PhoneInput
              value={form.contact_number}
              userCountry={form.billing.country?.name}
              selectCounrtyCode={phoneCountry}
              onChange={contact_number => onChange(() => ({ contact_number }))}
              onCountryChange={country =>
                onChange(({ billing }) => ({ billing: { ...billing, country: billing.country ?? country } }))
              }
            />
          </View>
          <PlaceFields
            place={form.billing}
            locked={isLocked ? known.billing : undefined}
            onChange={changes => {
              if (changes.country && !form.contact_number) setPhoneCountry(changes.country);
              onChange(({ billing }) => ({ billing: { ...billing, ...changes } }));
            }}
          />
          {!!texts.save_in_profile_text && !isLocked && (
            <MyCheckbox
              noSpace
              label={texts.save_in_profile_text}
              value={form.savesInProfile}
              onPress={() => onChange(({ savesInProfile }) => ({ savesInProfile: !savesInProfile }))}
            />
          )}
        </View>
      </Collapsible>
    </FormPart>
  );
}

/** Where the order goes: home, or to somebody else. */
export function ShippingSection({ form, known, onChange, isLocked }: Props) {
  const texts = useShopSettings();
  const choices = [
    { label: texts.same_as_billing_detail_text, isShippingSame: true },
    { label: texts.send_to_friend_text, isShippingSame: false },
  ];
  return (
    <FormPart name="shipping" style={styles.box}>
      <MyText style={[theme.main.heading, styles.heading]} role="heading">
        {texts.shopping_details_heading}
      </MyText>
      <View>
        <View style={[styles.row, isLocked && styles.held]} role="radiogroup">
          {choices.map(({ label, isShippingSame }) => (
            <View key={String(isShippingSame)} style={styles.fill}>
              <MyCheckbox
                circle
                noSpace
                label={label}
                value={form.isShippingSame === isShippingSame}
                onPress={() => onChange(() => ({ isShippingSame }))}
              />
            </View>
          ))}
        </View>
        <Collapsible isOpen={!form.isShippingSame}>
          <View style={[styles.fields, styles.below]}>
            <PlaceFields
              place={form.shipping}
              locked={isLocked ? known.shipping : undefined}
              onChange={changes => onChange(({ shipping }) => ({ shipping: { ...shipping, ...changes } }))}
            />
          </View>
        </Collapsible>
      </View>
    </FormPart>
  );
}

const styles = StyleSheet.create({
  box: { ...theme.main.boxView, paddingHorizontal: 15, paddingBottom: 5 },
  heading: { flexDirection: 'row', alignItems: 'center', paddingVertical: 15 },
  fields: { gap: 15, paddingBottom: 15 },
  below: { paddingTop: 10 },
  row: { flexDirection: 'row', gap: 10 },
  fill: { flex: 1 },
  locked: { opacity: 0.7 },
  held: { opacity: 0.7, pointerEvents: 'none' },
});
