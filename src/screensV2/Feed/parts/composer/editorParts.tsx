import { Image, StyleSheet, View } from 'react-native';

import plus from '@/assets/icons/plus-simple.png';
import remove from '@/assets/icons/trash.png';
import { CustomButton } from '@/components/buttons/CustomButton';
import { MyCheckbox } from '@/components/buttons/MyCheckbox';
import { Touchable } from '@/components/buttons/Touchable';
import { DateTimeField } from '@/components/fields/DateTimeField';
import { MyTextField } from '@/components/fields/MyTextField';
import { useApp } from '@/core/store';
import { colors } from '@/core/theme';

import { clockOf, type Expiry, type OptionInput } from './draft';

/** When a poll or a survey closes, in the member's own zone. */
export function ExpiryFields({ value, onChange }: { value: Expiry; onChange: (next: Expiry) => void }) {
  const adminTimeZone = useApp(state => state.adminTimeZone);
  const userTimeZone = useApp(state => state.userTimeZone);
  const { expiryDate, expiryTime } = value;
  return (
    <View style={styles.row}>
      <View style={styles.fill}>
        <DateTimeField
          mode="date"
          label="Expiry Date*"
          value={expiryDate}
          earliest={clockOf({ adminTimeZone, userTimeZone }).slice(0, 10)}
          onChange={next => onChange({ expiryTime, expiryDate: next })}
        />
      </View>
      <View style={styles.fill}>
        <DateTimeField
          mode="time"
          label="Expiry Time*"
          value={expiryTime}
          onChange={next => onChange({ expiryDate, expiryTime: next })}
        />
      </View>
    </View>
  );
}

type WithPrivacy = { privacy: boolean };

export const PrivacyField = <Input extends WithPrivacy>({
  value,
  onChange,
}: {
  value: Input;
  onChange: (next: Input) => void;
}) => (
  <MyCheckbox
    label="Make Result Private"
    value={value.privacy}
    onPress={() => onChange({ ...value, privacy: !value.privacy })}
  />
);

/** The two to five options of a poll or a question. */
export const OptionFields = ({
  options,
  onChange,
}: {
  options: OptionInput[];
  onChange: (next: OptionInput[]) => void;
}) => (
  <>
    {options.map((option, i) => (
      <View key={i} style={styles.row}>
        <View style={styles.fill}>
          <MyTextField
            placeholder={`Option ${i + 1}.`}
            value={option.text}
            onChangeText={text => onChange(options.with(i, { ...option, text }))}
          />
        </View>
        {options.length > 2 && (
          <Touchable
            hitSlop={around}
            aria-label={`Remove option ${i + 1}`}
            onPress={() => onChange(options.filter(other => other !== option))}
          >
            <Image source={remove} style={styles.icon} tintColor={colors.delete} />
          </Touchable>
        )}
      </View>
    ))}
    {options.length < 5 && (
      <CustomButton
        title="Add Option"
        image={<Image source={plus} style={styles.plus} tintColor={colors.golden} />}
        fullWidth
        onPress={() => onChange([...options, { text: '' }])}
      />
    )}
  </>
);

const around = { top: 10, bottom: 10, left: 10, right: 10 };
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  icon: { width: 18, height: 18 },
  plus: { width: 12, height: 12, marginRight: 8 },
});
