import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Row } from '@/components/layout/boxes';
import { MyText } from '@/components/text/MyText';
import { nativeDriver } from '@/core/platform/animation';
import { colors, ownColors, theme } from '@/core/theme';

import type { CardBrand, CardForm } from '../card';
import { BrandMark } from './BrandMark';

type Props = {
  card: CardForm;
  brand?: CardBrand;
  /** Shows the back, where the security code stands. */
  isTurned: boolean;
};

/** A card as it is being typed, or as it is saved. */
export function CardPreview({ card, brand, isTurned }: Props) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(turn, { toValue: isTurned ? 1 : 0, duration: 400, ...nativeDriver }).start();
  }, [turn, isTurned]);
  const { cardNumber, cardHolder, cardMonth, cardYear, cvc } = card;
  const side = (from: number) => ({
    transform: [
      { perspective: 1000 },
      {
        rotateY: turn.interpolate({
          inputRange: [0, 1],
          outputRange: [`${from}deg`, `${from + 180}deg`],
        }),
      },
    ],
    // Not every phone hides a side that is turned away
    opacity: turn.interpolate({
      inputRange: [0, 0.5, 0.5001, 1],
      outputRange: from ? [0, 0, 1, 1] : [1, 1, 0, 0],
    }),
  });
  return (
    <View style={styles.place} role="img" aria-label={`Card ${cardNumber.slice(-4)}`.trim()}>
      <Animated.View style={[styles.card, side(0)]}>
        <LinearGradient colors={shine} end={corner} style={StyleSheet.absoluteFill} />
        <Row justifyContent="space-between" style={styles.top}>
          <View style={styles.chip} />
          {brand && <BrandMark brand={brand} />}
        </Row>
        <MyText style={styles.number} numberOfLines={1} maxFontSizeMultiplier={1}>
          {cardNumber.replace(/.{4}(?=.)/g, '$& ') || '•••• •••• •••• ••••'}
        </MyText>
        <Row justifyContent="space-between" style={styles.bottom}>
          <MyText type="M" numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.holder}>
            {cardHolder || 'Card Holder'}
          </MyText>
          <MyText type="M" maxFontSizeMultiplier={1.2}>
            {cardMonth || '••'}/{cardYear || '••'}
          </MyText>
        </Row>
      </Animated.View>
      <Animated.View style={[styles.card, styles.back, side(180)]} aria-hidden={!isTurned}>
        <LinearGradient colors={shine} end={corner} style={StyleSheet.absoluteFill} />
        <View style={styles.stripe} />
        <View style={styles.code}>
          <MyText color={colors.black} align="right" maxFontSizeMultiplier={1.2}>
            {cvc || '•••'}
          </MyText>
        </View>
      </Animated.View>
    </View>
  );
}

const shine = [ownColors.cardShine, colors.backgorund2] as const;
const corner = { x: 1, y: 1 };

const styles = StyleSheet.create({
  place: { width: '100%', maxWidth: 340, aspectRatio: 1.6, alignSelf: 'center', marginVertical: 15 },
  card: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'space-between',
    padding: 20,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.lightGolden2,
    overflow: 'hidden',
  },
  back: { paddingHorizontal: 0, justifyContent: 'flex-start' },
  top: { height: 36 },
  chip: { width: 42, height: 30, borderRadius: 6, backgroundColor: colors.beige },
  number: { fontFamily: theme.fonts.medium, fontSize: 19, letterSpacing: 1 },
  bottom: { gap: 15 },
  holder: { flex: 1, textTransform: 'uppercase' },
  stripe: { height: 40, backgroundColor: colors.black },
  code: { marginTop: 20, marginHorizontal: 20, padding: 8, borderRadius: 4, backgroundColor: colors.silver },
});
