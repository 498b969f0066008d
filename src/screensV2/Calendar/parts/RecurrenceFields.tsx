import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import arrow from '@/assets/icons/chevron_down.png';
import { MyToucahleTextField } from '@/components/fields/MyToucahleTextField';
import { Collapsible } from '@/components/layout/Collapsible';
import { ChoiceSheet } from '@/components/sheets/ChoiceSheet';
import { weekdays } from '@/core/time/days';
import { type EventForm, recurringTypes } from '../eventForm';

type Recurrence = Pick<EventForm, 'recurringType' | 'weekdays'>;
type Props = Recurrence & {
  /** Nothing where it is fixed. */
  onChange?: (change: Partial<Recurrence>) => void;
};

/** When an event comes again. */
export function RecurrenceFields({ recurringType, weekdays: chosen, onChange }: Props) {
  const [open, setOpen] = useState<'type' | 'days'>();
  const close = () => setOpen(undefined);
  return (
    <View style={!onChange && styles.fixed}>
      <MyToucahleTextField
        label="Recurring Type*"
        icon={arrow}
        value={recurringType.charAt(0).toUpperCase() + recurringType.slice(1)}
        onPress={onChange && (() => setOpen('type'))}
      />
      <Collapsible isOpen={recurringType === 'weekly'}>
        <View style={styles.days}>
          <MyToucahleTextField
            label="Select Day*"
            icon={arrow}
            value={chosen.map(day => weekdays[day]).join(', ')}
            onPress={onChange && (() => setOpen('days'))}
          />
        </View>
      </Collapsible>
      <ChoiceSheet
        title="Recurring Type"
        isVisible={open === 'type'}
        onClose={close}
        choices={recurringTypes.map(value => ({ title: value, value }))}
        chosen={[recurringType]}
        onChoose={next => onChange?.({ recurringType: next })}
      />
      <ChoiceSheet
        title="Select Days"
        isVisible={open === 'days'}
        onClose={close}
        choices={weekdays.map((title, value) => ({ title, value }))}
        chosen={chosen}
        isMultiple
        onChoose={day =>
          onChange?.({
            weekdays: chosen.includes(day) ? chosen.filter(other => other !== day) : [...chosen, day],
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ fixed: { opacity: 0.6 }, days: { paddingTop: 18 } });
