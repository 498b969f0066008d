import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { HeadingWebview } from '@/components/html/HeadingWebview';
import { MyText } from '@/components/text/MyText';
import { PrependCurency } from '@/core/text';
import { colors, theme } from '@/core/theme';

import { getOptionAmount } from '../purchase/methods';
import type { PlanOption, QuestPaymentPlan } from '../records';

type Props = { plan: QuestPaymentPlan; option: PlanOption; isSelected: boolean; onPress: () => void };

/** One way to take a quest: what it costs, and what it brings once it is chosen. */
export function OptionsView({ plan, option, isSelected, onPress }: Props) {
  const { width } = useWindowDimensions();
  const { discount_amount, discount_type, discount_percentage, coins_to_deduct: coins } = option;
  const discount =
    discount_type === 'fixed'
      ? PrependCurency(plan.plan_currency ?? '') + discount_amount
      : `${discount_percentage}%`;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={`${option.option_title}, ${getOptionAmount(plan, option)}`}
      style={[styles.card, isSelected && styles.selected]}
      onPress={onPress}
    >
      {!!discount_amount && (
        <View style={styles.tag}>
          <MyText type="B" style={styles.tagText} maxFontSizeMultiplier={1.2}>
            {discount} DISCOUNT
          </MyText>
        </View>
      )}
      <View style={styles.row}>
        <View style={[styles.mark, isSelected && styles.filled]}>
          {isSelected && <View style={styles.dot} />}
        </View>
        <View style={styles.title}>
          <MyText style={theme.main.title}>{option.option_title}</MyText>
          {!!coins && option.use_with_coins && (
            <MyText style={theme.main.miniDesc}>
              This payment will deduct <MyText type="M" fontSize={11}>{`${coins} coins`}</MyText> from your
              wallet.
            </MyText>
          )}
        </View>
        <MyText type="B" fontSize={18} color={colors.primary2}>
          {getOptionAmount(plan, option)}
        </MyText>
      </View>
      {isSelected && !!option.description && (
        <View style={styles.description}>
          <HeadingWebview html={option.description} width={width - 50} />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 18,
    padding: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.boxBorder,
    backgroundColor: colors.boxColor,
  },
  selected: { borderColor: colors.primary2 },
  tag: {
    position: 'absolute',
    top: -10,
    right: 12,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 5,
    backgroundColor: colors.primary2,
  },
  tagText: { color: colors.black, fontSize: 11 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  mark: {
    width: 18,
    height: 18,
    borderWidth: 1,
    borderRadius: 9,
    borderColor: colors.silver,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { borderColor: colors.primary2 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.primary2 },
  title: { flex: 1, gap: 2 },
  description: { marginTop: 10 },
});
