import { StyleSheet } from 'react-native';

import { CustomButton } from '@/components/buttons/CustomButton';
import { Row } from '@/components/layout/boxes';
import { FormScroll } from '@/components/layout/FormScroll';
import { Header } from '@/components/layout/Header';
import { RecordPage } from '@/components/layout/RecordPage';
import { askYesNo, showAlert, showError } from '@/core/feedback';
import { pushScreen } from '@/core/navigation';
import { useRecord } from '@/core/pages/useRecord';
import { hasOwnFields } from '@/core/platform/payments';
import { call, succeeded } from '@/core/server';
import { useApp } from '@/core/store';
import { colors, theme } from '@/core/theme';
import { useOnce } from '@/core/turns/useOnce';

import { removeCard, savedCard } from '../api';
import { savedBrand, savedForm, savedFrom } from '../card';
import { useCardForm } from '../hooks/useCardForm';
import { CardFields } from '../parts/CardFields';

/** The member sees the saved card, takes it away or changes it, or adds the first one. */
export function CardViewScreen() {
  const { record, state, reload, recheck, change } = useRecord(savedCard, undefined, {
    isQuietLater: true,
  });
  const firstName = useApp(app => app.member?.first_name);
  const card = record?.stripe_card?.last4 ? record.stripe_card : undefined;
  const { form, isReady, change: type, clear, save } = useCardForm();
  const { running, once } = useOnce<'add' | 'remove'>();

  const add = () =>
    save(message => {
      // Where we have not seen the card, the server describes it
      if (hasOwnFields) change(now => ({ ...now, stripe_card: savedFrom(form) }));
      else void recheck();
      clear();
      showAlert('Success', message);
    });
  const remove = async () => {
    if (!(await askYesNo(removal.title, removal.text, { yes: 'AGREE', no: 'CANCEL' }))) return;
    const reply = await call(removeCard, undefined);
    if (!succeeded(reply)) {
      showError(reply);
      return recheck();
    }
    change(now => ({ ...now, stripe_card: null }));
    showAlert(reply.message);
  };

  return (
    <RecordPage
      request={{ record, state, reload }}
      header={<Header text="Card Details" hideProfile />}
      isBusy={running === 'add'}
    >
      {record && (
        <FormScroll contentStyle={styles.content}>
          {card ? (
            <CardFields card={savedForm(card, firstName)} brand={savedBrand(card)} />
          ) : (
            <CardFields card={form} onChange={type} isReady={isReady} />
          )}
          <Row justifyContent="flex-end" style={styles.buttons}>
            {card && (
              <CustomButton
                title="Remove Card"
                color={colors.danger}
                isLoading={running === 'remove'}
                onPress={() => once('remove', remove)}
              />
            )}
            {card ? (
              <CustomButton
                title="Change Card"
                disabled={running !== undefined}
                onPress={() => pushScreen('manageDebitCard')}
              />
            ) : (
              <CustomButton title="Add Card" onPress={() => once('add', add)} />
            )}
          </Row>
        </FormScroll>
      )}
    </RecordPage>
  );
}

const removal = {
  title: 'Are you sure you want to remove this card?',
  text: 'If you remove this card, all the attached cards will also be permanently deleted. This cannot be undone.',
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: theme.gaps.sides, paddingBottom: 40, gap: 20 },
  buttons: { flexWrap: 'wrap', gap: 10 },
});
