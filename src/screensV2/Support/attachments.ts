import { getDocumentLogo } from '@/components/images/getDocumentLogo';
import type { PickedFile } from '@/components/sheets/ImagePickerModalExtended';
import { Imagesdomain } from '@/core/config';
import type { PictureSizes } from '@/core/records/mission';
import { call, succeeded } from '@/core/server';

import { uploadAttachment } from './api';

/** A file that the server has, or one that was just picked. */
export type Attachment = PictureSizes | PickedFile;

const isPicked = (attachment: Attachment): attachment is PickedFile => 'uri' in attachment;

export const addressOf = (attachment: Attachment) =>
  isPicked(attachment) ? attachment.uri : Imagesdomain + (attachment.thumbnail_1 ?? '');

/** The icon of a document; "" for a picture. */
export const logoOf = (attachment: Attachment) =>
  getDocumentLogo(isPicked(attachment) ? attachment.name : (attachment.thumbnail_1 ?? ''));

/** Sends the picked files, all at once. The stored ones come first then; nothing when one could not be sent. */
export async function uploaded(attachments: Attachment[]): Promise<PictureSizes[] | undefined> {
  const stored = attachments.filter(one => !isPicked(one)) as PictureSizes[];
  const replies = await Promise.all(
    attachments.filter(isPicked).map(image => call(uploadAttachment, { image })),
  );
  const added = replies.map(reply => (succeeded(reply) ? reply.image_path : undefined));
  if (added.some(path => !path?.thumbnail_1)) return undefined;
  return [...stored, ...added.map(path => sizesOf(path ?? {}))];
}

export const sizesOf = ({ thumbnail_1, thumbnail_2 }: PictureSizes): PictureSizes => ({
  thumbnail_1,
  thumbnail_2,
});
