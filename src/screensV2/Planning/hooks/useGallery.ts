import { useRef } from 'react';

import type { PickedFile } from '@/components/sheets/ImagePickerModalExtended';
import { showError } from '@/core/feedback';
import { useAddOnce } from '@/core/forms/useAddOnce';
import { useRecord } from '@/core/pages/useRecord';
import type { LocalFile } from '@/core/platform/upload';
import type { PictureSizes } from '@/core/records/mission';
import { call, type Reply, succeeded } from '@/core/server';
import { noLimit } from '@/core/turns/turns';
import { useOnce } from '@/core/turns/useOnce';

import {
  addToGallery,
  type GalleryKind,
  goalStatement,
  removeFromGallery,
  uploadGalleryPicture,
} from '../api';

/** What the server takes for each gallery, and the title of its refusals. */
const ways = {
  self_image: {
    title: 'Error',
    upload: (image: LocalFile) => ({ image, width: '1000' as const }),
    entry: (picture: PictureSizes) => picture,
  },
  goal_statement: {
    title: 'Alert',
    upload: (image: LocalFile) => ({
      image: { ...image, name: 'GoalStatmentImage.jpg', type: 'image/jpeg' },
    }),
    entry: ({ thumbnail_1, thumbnail_2 }: PictureSizes) => ({ thumbnail_1, thumbnail_2 }),
  },
};

/** One of the member's galleries, and what changes it. */
export function useGallery(kind: GalleryKind) {
  const { title, upload, entry } = ways[kind];
  const { record, state, reload, recheck } = useRecord(goalStatement, kind, { isOnce: true });
  const { running, once } = useOnce<'add' | 'remove'>({ limit: noLimit });
  const addOnce = useAddOnce(`gallery/${kind}`);
  /** What has reached the file store: after a failure the rest is sent, not everything anew. */
  const stored = useRef(new Map<PickedFile, PictureSizes>());

  const store = async (image: PickedFile): Promise<Reply<{ picture: PictureSizes }>> => {
    const held = stored.current.get(image);
    if (held) return { code: 200, message: '', picture: held };
    const reply = await call(uploadGalleryPicture, upload(image));
    if (!succeeded(reply)) return reply;
    if (!reply.image_path) return { code: 400, message: 'The picture could not be stored' };
    const picture = entry(reply.image_path);
    stored.current.set(image, picture);
    return { ...reply, picture };
  };
  return {
    pictures: record?.goal_statement_gallery ?? [],
    state,
    reload,
    running,
    /** Adds pictures in their order; `onAdded` once all of them are in. */
    add: (picked: PickedFile[], onAdded?: () => void) =>
      once('add', async () => {
        const pictures: PictureSizes[] = [];
        for (const reply of await Promise.all(picked.map(store))) {
          if (!succeeded(reply)) return showError(reply, title);
          pictures.push(reply.picture);
        }
        const reply = await addOnce(
          () => call(addToGallery, { kind, pictures }),
          () => call(goalStatement, kind),
          ({ goal_statement_gallery: all = [] }) => {
            const known = new Set(all.map(one => one.thumbnail_1));
            const missing = pictures.filter(one => !known.has(one.thumbnail_1));
            if (missing.length === pictures.length) return false;
            return missing.length === 0 || (() => call(addToGallery, { kind, pictures: missing }));
          },
        );
        if (!succeeded(reply)) {
          showError(reply, title);
          return recheck();
        }
        onAdded?.();
        await reload();
      }),
    remove: (picture: PictureSizes) =>
      once('remove', async () => {
        const reply = await call(removeFromGallery, { kind, picture: entry(picture) });
        if (!succeeded(reply)) showError(reply, title);
        await recheck();
      }),
  };
}
