import { useEffect } from 'react';

import { Imagesdomain } from '@/core/config';
import { showAlert, showError } from '@/core/feedback';
import { draftOf } from '@/core/forms/drafts';
import { useHeld } from '@/core/pages/useHeld';
import { choosePictures, takePicture } from '@/core/platform/pickers';
import { call, succeeded } from '@/core/server';
import { getState } from '@/core/store';
import { noLimit } from '@/core/turns/turns';
import { useOnce } from '@/core/turns/useOnce';

import { deleteChatPicture, uploadChatPicture } from '../api';
import type { LiveChatComment } from '../records';
import type { ChatSource, Told } from '../source';
import {
  answer,
  cancel,
  close,
  type Draft,
  edit,
  leave,
  loseKeyboard,
  shownDraft,
  type Writing,
  write,
} from '../writing';

/** Tells the room of something; false, with a word to the member, when there is no connection. */
export function tell([event, payload]: Told) {
  const { socket } = getState();
  if (!socket?.connected) {
    showAlert('Error', 'No Internet Connection');
    return false;
  }
  socket.emit(event, payload);
  return true;
}

/** A comment while it is written: its words stay until they are sent, also when the member leaves the page. */
export function useComposer(source: ChatSource) {
  const [{ writing, isSending }, held] = useHeld<{ writing: Writing; isSending: boolean }>(() => ({
    writing: { own: { text: '' }, isOpen: false },
    isSending: false,
  }));
  const { once } = useOnce<'send'>({ limit: noLimit });
  const kept = `live-chat/${source.id}`;

  const turn = (next: (now: Writing) => Writing) => {
    const before = held.now().writing;
    const after = next(before);
    held.change({ writing: after });
    if (after.own.text !== before.own.text) draftOf<string>(kept).keep(after.own.text || undefined);
  };

  useEffect(() => {
    let isThere = true;
    void draftOf<string>(kept)
      .read()
      .then(text => {
        const { writing: now } = held.now();
        if (isThere && text && !now.own.text) held.change({ writing: { ...now, own: { ...now.own, text } } });
      });
    return () => {
      isThere = false;
    };
  }, [kept, held]);

  /** The key of the picture, "" for none; nothing when it could not be sent. */
  const uploadImage = async ({ picture = '' }: Draft) => {
    if (typeof picture === 'string') return picture;
    const request = { image: picture, width: 600, height: 700 };
    const reply = await call(uploadChatPicture, request, { checkAuth: !source.sparesSession });
    if (succeeded(reply) && reply.image_path) return reply.image_path;
    const reason = succeeded(reply) ? { message: 'Something went wrong' } : reply;
    showError(reason, source.alertTitles?.picture ?? '');
    return undefined;
  };

  const sendDraft = async (say: typeof tell) => {
    const draft = shownDraft(held.now().writing);
    const { editing, replyTo, text } = draft;
    held.change({ isSending: true });
    const file_url = await uploadImage(draft);
    held.change({ isSending: false });
    if (file_url === undefined) return;
    const isTold = editing
      ? say(source.update(editing, { message: text.trim(), file_url }))
      : say(source.send({ message: text, file_url }, replyTo?._id));
    if (!isTold) return;
    turn(now => leave(now, draft));
    const former = editing?.file_url;
    // The store takes the picture itself, and only once no comment shows it any more
    if (source.deletesPictures && former && !file_url)
      void call(deleteChatPicture, {
        image: { uri: Imagesdomain + former, name: 'liveChatImage.jpg', type: 'image/jpeg' },
      });
    // The second press of a double one finds nothing to send
    await new Promise(resolve => setTimeout(resolve, 500));
  };
  const send = (say: typeof tell) => {
    const { text, editing, picture } = shownDraft(held.now().writing);
    if (!text.trim() && !(editing && picture))
      return showError({ message: 'Please write something to comment.' }, source.alertTitles?.wordless ?? '');
    return once('send', () => sendDraft(say));
  };

  const pick = async (from: 'camera' | 'gallery') => {
    const picked = await (from === 'camera' ? takePicture() : choosePictures(1));
    if (!picked) return showAlert('Alert', 'This picture could not be opened.');
    const [picture] = picked;
    if (picture) turn(now => ({ ...write(now, { picture }), isOpen: true }));
  };

  return {
    draft: shownDraft(writing),
    isOpen: writing.isOpen,
    isSending,
    open: () => turn(now => ({ ...now, isOpen: true })),
    close: () => turn(now => close(now, source)),
    cancel: () => turn(now => cancel(now, source)),
    loseKeyboard: () => turn(now => loseKeyboard(now, source)),
    write: (text: string) => turn(now => write(now, { text })),
    removePicture: () => turn(now => write(now, { picture: undefined })),
    imagePickerClick: () =>
      showAlert('How would you like to choose the image?', '', [
        { text: 'Capture', onPress: () => void pick('camera') },
        { text: 'Gallery', onPress: () => void pick('gallery') },
        { text: 'Cancel' },
      ]),
    edit: (comment: LiveChatComment) => turn(now => edit(now, comment)),
    reply: (comment: LiveChatComment) => turn(now => answer(now, comment)),
    send,
  };
}

export type Composer = ReturnType<typeof useComposer>;
