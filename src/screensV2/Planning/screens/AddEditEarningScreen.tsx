import { StyleSheet } from 'react-native';

import { NewGradientButton } from '@/components/buttons/NewGradientButton';
import { DateTimeField } from '@/components/fields/DateTimeField';
import { MyTextField2 } from '@/components/fields/MyTextField2';
import { FormScroll } from '@/components/layout/FormScroll';
import { Header } from '@/components/layout/Header';
import { RootView } from '@/components/layout/RootView';
import { CustomLoader } from '@/components/states/CustomLoader';
import { UnsavedNote } from '@/components/states/UnsavedNote';
import { showAlert } from '@/core/feedback';
import { useAddOnce } from '@/core/forms/useAddOnce';
import { useDraft } from '@/core/forms/useDraft';
import { useFormSave } from '@/core/forms/useFormSave';
import type { ScreenProps } from '@/core/navigation/screenParams';
import { useLeave } from '@/core/pages/useLeave';
import { call } from '@/core/server';
import { useApp } from '@/core/store';
import { theme } from '@/core/theme';
import { todayOfDevice } from '@/core/time/days';

import { addEarning, earningsOfPlan, updateEarning } from '../api';
import { amountIn, currencySign, problemIn } from '../plan';

/** The member records what a day of the plan has brought in. */
export function AddEditEarningScreen({ route }: ScreenProps<'_90daysAddEditEarining'>) {
  const { earning, startDate, targetDate, known = [] } = route.params;
  const sign = currencySign(useApp(state => state.member?.nineteen_day_plan_currency)).trim();
  const { form, isUnsaved, change, clear, undo } = useDraft(
    `earning/${earning?._id ?? ''}`,
    earning
      ? {
          amount: String(earning.earning),
          date: earning.date.slice(0, 10),
          description: earning.description,
        }
      : { amount: '', date: todayOfDevice(), description: '' },
  );
  const { isSaving, save } = useFormSave(clear);
  const addOnce = useAddOnce<{ amount: number; known: string[] }>(`earning/${earning?._id ?? ''}`);
  const leave = useLeave();

  const submit = () => {
    const problem = problemIn(form, route.params);
    if (problem) return showAlert('Alert', problem);
    const amount = amountIn(form.amount) ?? 0;
    const fields = { earning: amount, description: form.description, date: form.date };
    return save<object>({
      send: () =>
        earning
          ? call(updateEarning, { id: earning._id, fields })
          : addOnce(
              () => call(addEarning, fields),
              () => call(earningsOfPlan, undefined),
              ({ memberEarning: all = [] }, sent) => {
                const found = all.find(one => !sent.known.includes(one._id) && one.earning === sent.amount);
                return found && (() => call(updateEarning, { id: found._id, fields }));
              },
              { amount, known },
            ),
      onSaved: () => leave(),
    });
  };
  return (
    <RootView>
      <Header text={earning ? 'Edit Earning' : 'Add New Earning'} />
      <FormScroll contentStyle={styles.form}>
        <MyTextField2
          label={`${earning ? 'Earning*' : "Today's Earning*"}${sign && ` (${sign})`}`}
          placeholder="Add Today's Earning*"
          keyboardType="number-pad"
          value={form.amount}
          onChangeText={amount => change(() => ({ amount }))}
        />
        <DateTimeField
          mode="date"
          label="Date*"
          earliest={startDate}
          latest={targetDate}
          value={form.date}
          onChange={date => change(() => ({ date }))}
        />
        <MyTextField2
          multiline
          label="Description*"
          placeholder="Add Description*"
          value={form.description}
          onChangeText={description => change(() => ({ description }))}
        />
        <NewGradientButton title="Save" onPress={submit} />
        <UnsavedNote isUnsaved={isUnsaved} onUndo={earning && undo} />
      </FormScroll>
      {isSaving && <CustomLoader />}
    </RootView>
  );
}

const styles = StyleSheet.create({ form: { padding: theme.gaps.sides, paddingBottom: 40, gap: 18 } });
