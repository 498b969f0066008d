import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyTextField, type MyTextFieldProps } from '@/components/fields/MyTextField';
import { Row } from '@/components/layout/boxes';

import { type CardBrand, type CardForm, checkCardBrand } from '../card';
import { CardPreview } from './CardPreview';

type Props = {
  card: CardForm;
  /** Of a saved card; otherwise the number tells. */
  brand?: CardBrand;
  /** Without it the card can only be read. */
  onChange?: (part: Partial<CardForm>) => void;
};

/** A drawn card above the fields that fill it. */
export function CardFields({ card, brand, onChange }: Props) {
  const [isTurned, setIsTurned] = useState(false);
  const field = (name: keyof CardForm, placeholder: string, maxLength?: number): MyTextFieldProps => ({
    placeholder,
    value: card[name],
    editable: onChange !== undefined,
    onFocus: () => setIsTurned(name === 'cvc'),
    onBlur: () => setIsTurned(false),
    onChangeText: text =>
      onChange?.({ [name]: maxLength ? text.replace(/\D/g, '').slice(0, maxLength) : text }),
    ...(maxLength && { keyboardType: 'number-pad' }),
  });
  return (
    <View style={styles.form}>
      <CardPreview
        card={card}
        brand={onChange ? checkCardBrand(card.cardNumber) : brand}
        isTurned={isTurned}
      />
      <MyTextField {...field('cardNumber', 'Card Number', 16)} />
      <MyTextField {...field('cardHolder', 'Card Holder Name')} />
      <Row style={styles.row}>
        <View style={styles.part}>
          <MyTextField {...field('cardMonth', 'Expiry Month', 2)} />
        </View>
        <View style={styles.part}>
          <MyTextField {...field('cardYear', 'Expiry Year', 2)} />
        </View>
        <View style={styles.part}>
          <MyTextField {...field('cvc', 'CVC', 4)} />
        </View>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 10 }, row: { gap: 10 }, part: { flex: 1, minWidth: 0 } });
