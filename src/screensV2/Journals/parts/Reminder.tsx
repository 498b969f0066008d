import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewSimpleButton } from '@/components/buttons/NewSimpleButton';
import { DateTimeField } from '@/components/fields/DateTimeField';
import { showAlert, showError } from '@/core/feedback';
import { call, succeeded } from '@/core/server';

import { type ReminderField, saveReminder } from '../api';

type Props = {
  /** Which of the member's reminders it is. */
  type: ReminderField;
  /** "21:30"; read once. */
  reminderTime?: string;
  label?: string;
  /** Only false shows the button that saves. */
  hideButton?: boolean;
};

/** The time at which the member is reminded each day. */
export function Reminder({ type, reminderTime, label, hideButton = true }: Props) {
  const [time, setTime] = useState(reminderTime || '12:00');
  const [isSaving, setIsSaving] = useState(false);
  const save = async () => {
    setIsSaving(true);
    const reply = await call(saveReminder, { type, time });
    setIsSaving(false);
    if (!succeeded(reply)) return showError(reply);
    showAlert(reply.message);
    if (reply.response_data) setTime(reply.response_data);
  };
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <DateTimeField mode="time" label={label || 'Set Reminder*'} value={time} onChange={setTime} />
      </View>
      {!hideButton && (
        <NewSimpleButton
          title={isSaving ? 'Saving...' : 'Save'}
          height={50}
          fitToContent
          disabled={isSaving}
          onPress={save}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 10 },
  field: { flex: 1 },
});
