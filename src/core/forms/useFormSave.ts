import { Keyboard } from 'react-native';

import { showError } from '../feedback';
import { announceChange, type ChangedRecord } from '../pages/changes';
import { type Failure, type Reply, type Success, succeeded } from '../server';
import { noLimit } from '../turns/turns';
import { useOnce } from '../turns/useOnce';

type Saving<Payload> = {
  send: () => Promise<Reply<Payload>>;
  /** What the screens below load again, whatever became of it. */
  changes?: ChangedRecord;
  id?: string;
  /** Tells other pages, and leaves this one. */
  onSaved: (reply: Success<Payload>) => unknown;
  /** Takes the place of the alert. */
  onFailed?: (reply: Failure) => void;
};

/**
 * The way of a form to the server, one save at a time. `clear` lets go of its draft (see `useDraft`), once the server
 * has it.
 */
export function useFormSave(clear: () => void) {
  const { running, once } = useOnce<'save'>({ limit: noLimit });
  const save = <Payload>({ send, changes, id, onSaved, onFailed = showError }: Saving<Payload>) =>
    once('save', async () => {
      Keyboard.dismiss(); // what is typed from here on would not be sent
      const reply = await send();
      if (changes) announceChange(changes, id);
      if (!succeeded(reply)) return onFailed(reply);
      clear();
      await onSaved(reply);
    });
  return { isSaving: running !== undefined, save };
}
