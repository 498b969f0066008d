import { useRef, useState } from 'react';

import type { PickedFile } from '@/components/sheets/ImagePickerModalExtended';
import { showAlert, showError } from '@/core/feedback';
import type { LocalFile } from '@/core/platform/upload';
import { call, type Failure, type Reply, succeeded } from '@/core/server';
import { getState } from '@/core/store';

import { createFeedApi, createRewardPost, updateFeedApi, uploadFeedImage } from '../../api';
import type { FeedAppearBy, FeedPost, FeedScope, UploadedImage } from '../../records';
import { type Draft, keptPost } from './draft';
import type { Earlier } from './earlier';
import { findArrived, noteAnswered } from './lostReply';
import { createForm, rewardForm, updateForm } from './postForm';

export type Published = {
  onCreated: (appearBy: FeedAppearBy, post?: FeedPost) => void;
  onUpdated: (postId: string) => void;
};
type Options = Published & {
  comingFrom: FeedScope;
  earlier?: Earlier;
  place: string;
  /** Told of a new post whose answer got lost, and when that is settled: the draft names it until then. */
  onUnanswered: (post: Draft['unanswered']) => void;
};

/** Pictures that have arrived: a second try sends only the others. */
const stored = new WeakMap<LocalFile, UploadedImage>();

const isFile = (picture: UploadedImage | LocalFile): picture is LocalFile => 'uri' in picture;

async function upload(image: LocalFile, width: number): Promise<Failure | undefined> {
  if (stored.has(image)) return undefined;
  const reply = await call(uploadFeedImage, { image, width });
  if (!succeeded(reply)) return reply;
  if (!reply.images_obj) return { code: 400, message: '' };
  stored.set(image, reply.images_obj);
  return undefined;
}

/** Sends a draft: first its new pictures, all at once, then the post. */
export function usePublish({ comingFrom, onCreated, onUpdated, earlier, place, onUnanswered }: Options) {
  const [phase, setPhase] = useState<'writing' | 'uploading' | 'sending'>('writing');
  const giveUp = useRef<() => void>(undefined);

  /** Nothing when a picture failed, or when the member did not want to wait any longer. */
  const uploadImageForFeed = async ({ imagesToUpload: pictures, reward, edited }: Draft) => {
    const files = pictures.filter(isFile);
    if (files.length === 0) return pictures as UploadedImage[];
    setPhase('uploading');
    const givenUp = new Promise<'given up'>(resolve => {
      giveUp.current = () => resolve('given up');
    });
    const failures = await Promise.race([
      Promise.all(files.map(file => upload(file, (reward && (file as PickedFile).width) || 300))),
      givenUp,
    ]);
    if (failures === 'given up') return undefined;
    const failure = failures.find(one => one);
    if (failure) {
      if (reward) showAlert('Error', 'Something went wrong in posting images');
      else showAlert('Something Went Wrong!', edited ? 'Please try again' : 'Please try again.');
    }
    return failure ? undefined : pictures.map(one => (isFile(one) ? stored.get(one) : one) as UploadedImage);
  };

  const update = (postId: string, draft: Draft, images: UploadedImage[]) =>
    call(earlier?.updatePost ?? updateFeedApi, { postId, form: updateForm(draft, images) });

  const create = async (draft: Draft, images: UploadedImage[]) => {
    const earlier = await findArrived(draft, comingFrom);
    if (!succeeded(earlier)) return earlier;
    if (earlier.post) {
      onUnanswered(draft.unanswered && { ...draft.unanswered, id: earlier.post._id });
      const reply = await update(earlier.post._id, draft, images);
      if (succeeded(reply)) noteAnswered(earlier.post);
      return reply;
    }
    const { postType, feedType, postDescription: text } = draft;
    const unanswered = { postType, feedType, text, sentAt: Date.now() };
    keptPost(place).keep({ ...draft, unanswered }); // the app may be closed before the answer comes
    const reply = draft.reward
      ? await call(createRewardPost, rewardForm(draft, images, getState().member?.community_level))
      : await call(createFeedApi, createForm(draft, images, comingFrom));
    if (succeeded(reply)) noteAnswered(reply.feed);
    else onUnanswered(reply.code === 'ERR_NETWORK' ? unanswered : undefined);
    return reply;
  };

  return {
    phase,
    /** Stops waiting for pictures. */
    giveUp: () => giveUp.current?.(),
    /** Whether the server has taken the post; if not, the member has been told why. */
    publish: async (draft: Draft) => {
      const images = await uploadImageForFeed(draft);
      if (images) setPhase('sending');
      const postId = draft.edited?._id;
      const reply: Reply<{ feed?: FeedPost }> | undefined =
        images && (await (postId ? update(postId, draft, images) : create(draft, images)));
      setPhase('writing');
      if (!reply) return false;
      if (!succeeded(reply)) {
        showError(reply, '');
        return false;
      }
      if (postId) onUpdated(postId);
      else onCreated(reply.feed?.feed_appear_by ?? draft.postType, reply.feed);
      return true;
    },
  };
}
