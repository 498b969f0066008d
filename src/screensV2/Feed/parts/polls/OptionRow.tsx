import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import tick from '@/assets/icons/tick2.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { Spinner } from '@/components/states/Spinner';
import { MyText } from '@/components/text/MyText';
import { numFormatter } from '@/core/text';
import { colors } from '@/core/theme';

import type { PollOption } from '../../records';

type Props = {
  option: PollOption;
  /** Whether the member has chosen it. */
  isHeld: boolean;
  /** A promise keeps the row busy. */
  onPress: () => unknown;
  disabled?: boolean;
  marker?: 'dot' | 'tick' | 'none';
  minHeight?: number;
};

/** One option of a poll or a survey's question, with its votes. */
export function OptionRow({ option, isHeld, onPress, disabled, marker = 'dot', minHeight = 40 }: Props) {
  const [isWaiting, setIsWaiting] = useState(false);
  const { text, votes = 0 } = option;
  const color = isHeld ? colors.black : colors.white;
  const press = async () => {
    const timer = setTimeout(() => setIsWaiting(true), patience);
    await onPress();
    clearTimeout(timer);
    setIsWaiting(false);
  };
  return (
    <Touchable
      aria-pressed={isHeld}
      aria-busy={isWaiting}
      disabled={disabled}
      onPress={press}
      style={[styles.row, { minHeight }, isHeld && styles.held]}
    >
      {isWaiting ? (
        <Spinner size="small" color={isHeld ? colors.black : colors.golden} style={styles.spinner} />
      ) : (
        marker !== 'none' && (
          <View
            style={[styles.marker, marker === 'tick' && styles.box, isHeld && { borderColor: colors.black }]}
          >
            {isHeld &&
              (marker === 'tick' ? (
                <Icon source={tick} size={12} color={colors.black} />
              ) : (
                <View style={styles.dot} />
              ))}
          </View>
        )
      )}
      <MyText type={isHeld ? 'M' : 'R'} color={color} style={styles.text}>
        {text}
      </MyText>
      {votes > 0 && (
        <MyText type="M" fontSize={12} color={color}>
          {numFormatter(votes, 1)}
        </MyText>
      )}
    </Touchable>
  );
}

/** An answer that comes sooner needs no sign of waiting. */
const patience = 300;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 5,
    borderColor: colors.golden,
  },
  held: { backgroundColor: colors.golden },
  marker: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.golden,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: { borderRadius: 4 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.black },
  spinner: { width: 20, height: 20 },
  text: { flex: 1, lineHeight: 19 },
});
