import { useState } from 'react';

import { showAlert, showError } from '@/core/feedback';
import { tokenOf } from '@/core/platform/payments';
import { storage } from '@/core/platform/storage';
import { call, succeeded } from '@/core/server';
import { StorageKey } from '@/core/session/storageKeys';

import { saveCard } from '../api';
import { type CardForm, emptyCard } from '../card';

/** A new card that takes the place of the saved one. Its digits go to the card processor alone. */
export function useCardForm() {
  const [form, setForm] = useState(emptyCard);
  return {
    form,
    change: (part: Partial<CardForm>) => setForm(now => ({ ...now, ...part })),
    clear: () => setForm(emptyCard),
    /** Says itself what is wrong; a saved card is reported with the server's words. */
    save: async (onSaved: (message: string) => void) => {
      const missing = !form.cardHolder.trim() ? 'holder name' : !form.cvc.trim() ? 'cvc' : undefined;
      if (missing) return showAlert('Error', `Please enter card ${missing}`);
      const { cardHolder: name, cardNumber: number, cardMonth: exp_month, cardYear: exp_year, cvc } = form;
      const key = (await storage.getItem(StorageKey.stripeKey).catch(() => null)) ?? '';
      const made = await tokenOf({ name, number, exp_month, exp_year, cvc }, key);
      if ('problem' in made) return showAlert('Error', made.problem);
      const reply = await call(saveCard, { source: made.id });
      if (!succeeded(reply)) return showError(reply);
      onSaved(reply.message);
    },
  };
}
