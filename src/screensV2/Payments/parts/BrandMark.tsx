import { Image, StyleSheet, View } from 'react-native';

import unionPay from '@/assets/icons/union_pay.png';
import { MyText } from '@/components/text/MyText';
import { colors, ownColors, theme } from '@/core/theme';

import type { CardBrand } from '../card';

const written: Partial<Record<CardBrand, { name: string; color: string }>> = {
  visa: { name: 'VISA', color: ownColors.visa },
  'american-express': { name: 'AMEX', color: ownColors.americanExpress },
  discover: { name: 'Discover', color: ownColors.discover },
  'diners-club': { name: 'Diners', color: ownColors.dinersClub },
  jcb: { name: 'JCB', color: ownColors.jcb },
};

/** The mark of the company behind a card. */
export function BrandMark({ brand }: { brand: CardBrand }) {
  if (brand === 'union-pay')
    return <Image source={unionPay} style={styles.mark} accessibilityLabel="union-pay" />;
  const mark = written[brand];
  return (
    <View style={styles.mark} role="img" aria-label={brand}>
      {mark ? (
        <MyText
          maxFontSizeMultiplier={1}
          style={[styles.name, { color: mark.color, fontSize: mark.name.length > 5 ? 10 : 14 }]}
        >
          {mark.name}
        </MyText>
      ) : (
        <>
          <View style={[styles.disc, styles.red]} />
          <View style={[styles.disc, styles.yellow]} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: 54,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  name: { fontFamily: theme.fonts.bold },
  disc: { width: 22, height: 22, borderRadius: 11 },
  red: { backgroundColor: ownColors.masterCardRed },
  yellow: { marginLeft: -8, opacity: 0.85, backgroundColor: ownColors.masterCardYellow },
});
