import { StyleSheet, View } from 'react-native';

import cross from '@/assets/icons/close1.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { ProgressImage } from '@/components/images/ProgressImage';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import type { CartItem } from '@/core/records/memberInit';
import { colors, theme } from '@/core/theme';

import { changeQuantity } from '../cart';
import { lineTotal, priced, pricedShort } from '../money';
import { QuantityStepper } from './QuantityStepper';

/** One product in the cart: how many, and what they cost. */
export function CartLine({ line, onRemove }: { line: CartItem; onRemove: () => unknown }) {
  const { name = '', price, currency, selected_quantity: quantity, remaining_quantity, image } = line;
  const picture = image?.[0]?.image;
  return (
    <View style={styles.box}>
      {picture && <ProgressImage source={{ uri: Imagesdomain + picture }} style={styles.picture} />}
      <View style={styles.words}>
        <View style={styles.row}>
          <MyText type="M" style={styles.name}>
            {name}
          </MyText>
          <Touchable hitSlop={theme.main.hitSlop} aria-label={`Remove ${name}`} onPress={onRemove}>
            <Icon source={cross} size={12} color={colors.primary2} />
          </Touchable>
        </View>
        <MyText style={theme.main.description}>
          {`${pricedShort(price, currency)} x ${quantity} = ${priced(lineTotal({ price, quantity }) / 100, currency)}`}
        </MyText>
        <View style={styles.stepper}>
          <QuantityStepper
            quantity={quantity}
            max={remaining_quantity}
            label={`of ${name}`}
            onChange={next => void changeQuantity(line, next)}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...theme.main.boxView, flexDirection: 'row', padding: 10, gap: 12 },
  picture: { width: 80, height: 80, borderRadius: 10 },
  words: { flex: 1, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  name: { flex: 1, lineHeight: 20 },
  stepper: { alignItems: 'flex-end' },
});
