import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import plus from '@/assets/icons/plus_circle.png';
import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { Touchable } from '@/components/buttons/Touchable';
import { DateTimeField } from '@/components/fields/DateTimeField';
import { HtmlEditor } from '@/components/fields/HtmlEditor';
import { MyTextField2 } from '@/components/fields/MyTextField2';
import { Icon } from '@/components/images/Icon';
import { Divider } from '@/components/layout/boxes';
import { type FormHandle, FormPart, FormScroll } from '@/components/layout/FormScroll';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { CustomLoader } from '@/components/states/CustomLoader';
import { UnsavedNote } from '@/components/states/UnsavedNote';
import { MyText } from '@/components/text/MyText';
import type { ScreenProps } from '@/core/navigation/screenParams';
import type { EventReminder } from '@/core/records/calendar';
import { colors, theme } from '@/core/theme';
import { movesEvent, newReminder, problemIn, reminderPart } from '../eventForm';
import { useEventForm } from '../hooks/useEventForm';
import { useSaveEvent } from '../hooks/useSaveEvent';
import { ColorField } from '../parts/ColorField';
import { RecurrenceFields } from '../parts/RecurrenceFields';
import { ReminderFields } from '../parts/ReminderFields';
import { ScopeDialog } from '../parts/ScopeDialog';
import type { Scope } from '../scopes';

/** The member puts an event into the calendar, or changes one. */
export function CalendarAdd({ route }: ScreenProps<'calendarAddEdit'>) {
  const event = route.params?.event;
  const { start, form, editor, isUnsaved, change, undo, clear } = useEventForm(event);
  const { isSaving, save } = useSaveEvent(event, clear);
  const [scope, setScope] = useState<Scope>();
  const page = useRef<FormHandle>(null);
  const { reminders } = form;
  const setReminders = (next: EventReminder[]) => change({ reminders: next });

  const submit = () => {
    const problem = problemIn(form);
    if (problem) return page.current?.refuse(problem);
    if (event && movesEvent(form, start)) return setScope('current');
    return save(form, 'current');
  };
  return (
    <RootView>
      <Header text="Add Event" />
      <FormScroll ref={page} contentStyle={styles.form}>
        <FormPart name="title">
          <MyTextField2 label="Title*" value={form.title} onChangeText={title => change({ title })} />
        </FormPart>
        <FormPart name="color">
          <ColorField color={form.color} onChange={color => change({ color })} />
        </FormPart>
        <RecurrenceFields
          recurringType={form.recurringType}
          weekdays={form.weekdays}
          onChange={event ? undefined : change}
        />
        {moments.map(({ name, date, time }) => (
          <FormPart key={name} name={name} style={styles.row}>
            <View style={styles.field}>
              <DateTimeField
                mode="date"
                label={`${name} Date*`}
                pattern="YYYY-MM-DD"
                value={form[date]}
                onChange={next => change({ [date]: next })}
              />
            </View>
            <View style={styles.field}>
              <DateTimeField
                mode="time"
                label={`${name} Time*`}
                value={form[time]}
                onChange={next => change({ [time]: next })}
              />
            </View>
          </FormPart>
        ))}
        <Divider />
        <MyText type="B" fontSize={16} color={colors.golden} role="heading">
          Event Detail
        </MyText>
        {reminders.map((reminder, i) => (
          <FormPart key={i} name={reminderPart(i)}>
            <ReminderFields
              reminder={reminder}
              number={i + 1}
              onChange={next => setReminders(reminders.with(i, next))}
              onRemove={() => setReminders(reminders.toSpliced(i, 1))}
            />
          </FormPart>
        ))}
        <Touchable style={styles.add} onPress={() => setReminders([...reminders, newReminder()])}>
          <Icon source={plus} size={20} color={colors.golden} />
          <MyText color={colors.golden}>Add Notification</MyText>
        </Touchable>
        <HtmlEditor
          ref={editor}
          html={form.description}
          placeholder="Description..."
          height={170}
          onChange={description => change({ description })}
        />
        <View>
          <NewGradientButton title="Submit" onPress={submit} />
          <UnsavedNote isUnsaved={isUnsaved} onUndo={undo} />
        </View>
      </FormScroll>
      {isSaving && <CustomLoader />}
      <ScopeDialog
        title="Perform this action On?"
        isVisible={!!scope}
        scope={scope ?? 'current'}
        onChoose={setScope}
        onCancel={() => setScope(undefined)}
        onAgree={() => {
          setScope(undefined);
          void save(form, scope ?? 'current');
        }}
      />
    </RootView>
  );
}

const moments = [
  { name: 'Start', date: 'startDate', time: 'startTime' },
  { name: 'End', date: 'endDate', time: 'endTime' },
] as const;

const styles = StyleSheet.create({
  form: { padding: theme.gaps.sides, paddingBottom: 40, gap: 18 },
  row: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
  add: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10, alignSelf: 'flex-start' },
});
