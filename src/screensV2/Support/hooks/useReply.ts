import { useRef, useState } from 'react';

import type { HtmlEditorHandle } from '@/components/fields/HtmlEditor';
import type { PickedFile } from '@/components/sheets/ImagePickerModalExtended';
import { showAlert, showError } from '@/core/feedback';
import { useAdded, useAddOnce } from '@/core/forms/useAddOnce';
import { useDraft } from '@/core/forms/useDraft';
import type { PictureSizes } from '@/core/records/mission';
import { call, succeeded } from '@/core/server';
import { noLimit } from '@/core/turns/turns';
import { useOnce } from '@/core/turns/useOnce';

import { addComment, editComment, ticketDetail, uploadAttachment } from '../api';
import { sizesOf } from '../attachments';
import { isOwn, type SupportTicketComment } from '../records';

type Form = {
  /** HTML */
  message: string;
  images: PictureSizes[];
  /** The comment that is being changed. */
  editing: string;
  /** What was being written before that. */
  before?: { message: string; images: PictureSizes[] };
};

const nothing: Form = { message: '', images: [], editing: '' };

/** What the member is writing to the staff; it stays until it is sent. */
export function useReply(ticketId: string, onSent: () => Promise<unknown>) {
  const name = `ticket-reply/${ticketId}`;
  const { form, change, undo } = useDraft<Form>(name, nothing);
  const editor = useRef<HtmlEditorHandle>(null);
  const { running, once } = useOnce<'send' | 'upload'>({ limit: noLimit });
  const addOnce = useAddOnce(name);
  const [sentBefore, setSentBefore] = useState(0);
  useAdded(added => added === name && setSentBefore(now => now + 1));
  /** Goes on with what was there before a change of an older message, if anything. */
  const clear = () => {
    const { before } = form;
    undo();
    if (before) change(() => ({ ...before }));
    editor.current?.setHtml(before?.message ?? '');
  };

  const add = (fields: { message: string; comment_image: PictureSizes[] }) =>
    addOnce(
      () => call(addComment, { support_ticket: ticketId, ...fields }),
      () => call(ticketDetail, ticketId),
      ({ support_ticket }) => {
        const last = support_ticket?.comment?.findLast(isOwn);
        const [image] = fields.comment_image;
        return (
          last?.message === fields.message && last.comment_image?.[0]?.thumbnail_1 === image?.thumbnail_1
        );
      },
    );
  const send = async () => {
    const { message, images, editing } = form;
    if (!message && images.length === 0) return showAlert('Text or Image required');
    const fields = { message, comment_image: images.map(sizesOf) };
    const reply = editing ? await call(editComment, { id: editing, fields }) : await add(fields);
    if (!succeeded(reply)) {
      if (reply.code === 'ERR_NETWORK') void onSent(); // perhaps it has arrived
      return showError(reply, '');
    }
    clear();
    await onSent();
  };
  const attach = async (image: PickedFile) => {
    const reply = await call(uploadAttachment, { image });
    if (!succeeded(reply)) return showError(reply, '');
    const { image_path } = reply;
    if (image_path) change(({ images }) => ({ images: [...images, sizesOf(image_path)] }));
  };

  return {
    ...form,
    editor,
    /** How often a page that the member had left has sent its text meanwhile: the editor begins anew then. */
    sentBefore,
    running,
    write: (message: string) => change(() => ({ message })),
    send: () => once('send', send),
    attach: (image: PickedFile) => once('upload', () => attach(image)),
    detach: (image: PictureSizes) =>
      change(({ images }) => ({ images: images.filter(one => one !== image) })),
    edit: ({ _id, message = '', comment_image = [] }: SupportTicketComment) => {
      const { editing, before, ...written } = form;
      const isBusyWithNew = !editing && (written.message !== '' || written.images.length > 0);
      change(() => ({
        message,
        images: comment_image,
        editing: _id,
        before: isBusyWithNew ? written : before,
      }));
      editor.current?.setHtml(message);
    },
    cancelEditing: clear,
  };
}
