import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import arrow from '@/assets/icons/chevron_down.png';
import minus from '@/assets/icons/minus_circle.png';
import { Touchable } from '@/components/buttons/Touchable';
import { MyTextField2 } from '@/components/fields/MyTextField2';
import { MyToucahleTextField } from '@/components/fields/MyToucahleTextField';
import { Icon } from '@/components/images/Icon';
import { ChoiceSheet } from '@/components/sheets/ChoiceSheet';
import { MyText } from '@/components/text/MyText';
import type { EventReminder, ReminderUnit } from '@/core/records/calendar';
import { colors, theme } from '@/core/theme';
import { reminderUnits, withUnit } from '../eventForm';

type Props = {
  reminder: EventReminder;
  number: number;
  onChange: (reminder: EventReminder) => void;
  onRemove: () => void;
};

const units = (Object.keys(reminderUnits) as ReminderUnit[]).map(value => ({ title: value, value }));

/** How long before the event the member is told of it. */
export function ReminderFields({ reminder, number, onChange, onRemove }: Props) {
  const { notify_before_unit: unit, notify_before_time: time } = reminder;
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <View style={styles.box} role="group" aria-label={`Notification ${number}`}>
      <View style={styles.head}>
        <MyText type="M">Notification {number}</MyText>
        <Touchable
          aria-label={`Remove notification ${number}`}
          hitSlop={theme.main.hitSlop}
          onPress={onRemove}
        >
          <Icon source={minus} size={20} color={colors.delete} />
        </Touchable>
      </View>
      <View style={styles.fields}>
        <View style={styles.field}>
          <MyToucahleTextField
            label="Notify Before*"
            icon={arrow}
            value={unit.charAt(0).toUpperCase() + unit.slice(1)}
            onPress={() => setIsChoosing(true)}
          />
        </View>
        <View style={styles.field}>
          <MyTextField2
            label="Notify Before*"
            keyboardType="numeric"
            value={String(time)}
            // A browser's keyboard has letters, too
            onChangeText={typed => onChange({ ...reminder, notify_before_time: typed.replace(/\D/g, '') })}
          />
        </View>
      </View>
      <ChoiceSheet
        title="Notify Before?"
        isVisible={isChoosing}
        onClose={() => setIsChoosing(false)}
        choices={units}
        chosen={[unit]}
        onChoose={next => onChange(withUnit(reminder, next))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 12, borderRadius: 10, backgroundColor: colors.boxColor },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 12 },
  fields: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
});
