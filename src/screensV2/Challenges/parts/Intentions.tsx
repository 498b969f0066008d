import { Image, StyleSheet, View } from 'react-native';

import minus from '@/assets/icons/minus_circle.png';
import plus from '@/assets/icons/plus_circle.png';
import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { Touchable } from '@/components/buttons/Touchable';
import { MyTextField } from '@/components/fields/MyTextField';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import type { Intention } from '../records';

type Props = {
  heading?: string;
  lines: Intention[];
  /** They can still be read when the challenge is over. */
  isReadOnly: boolean;
  onChange: (edit: (lines: Intention[]) => Intention[]) => void;
  /** Where they can be ticked off. */
  onTick?: (index: number) => unknown;
};

/** What the member intends for the day: as many lines as it takes. */
export function Intentions({ heading, lines, isReadOnly, onChange, onTick }: Props) {
  return (
    <View style={styles.box}>
      <MyText style={theme.main.heading} role="heading">
        {heading}
      </MyText>
      {lines.map(({ option = '', complete = false }, i) => (
        <View key={i}>
          <View style={styles.line}>
            <View style={styles.field}>
              <MyTextField
                label={`${i + 1}: *`}
                aria-label={`Intention ${i + 1}`}
                value={option}
                editable={!isReadOnly}
                onChangeText={text =>
                  onChange(now => now.map((line, n) => (n === i ? { ...line, option: text } : line)))
                }
              />
            </View>
            {!isReadOnly && lines.length > 1 && (
              <Touchable
                style={styles.control}
                aria-label={`Remove intention ${i + 1}`}
                onPress={() => onChange(now => now.filter((_, n) => n !== i))}
              >
                <Image source={minus} style={styles.icon} tintColor={colors.delete} />
              </Touchable>
            )}
            {!isReadOnly && (
              <Touchable
                style={styles.control}
                aria-label="Add an intention"
                onPress={() => onChange(now => [...now, { option: '', ...(onTick && { complete: false }) }])}
              >
                <Image source={plus} style={styles.icon} tintColor={colors.golden} />
              </Touchable>
            )}
          </View>
          {onTick && option !== '' && (
            <MyCheckbox
              noSpace
              value={complete}
              label={complete ? 'Intention Completed' : 'Mark Intention Complete'}
              onPress={() => onTick(i)}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  control: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
});
