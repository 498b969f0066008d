import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { Sheet } from '@/components/sheets/Sheet';
import { useApp } from '@/core/store';

import type { FeedAppearBy, FeedPost } from '../../records';
import { ComposerForm, type ComposerFormHandle, type ComposerSettings } from './ComposerForm';
import { type Draft, editedDraft, keptPost, newDraft, type PostReward, rewardDraft } from './draft';
import type { Published } from './usePublish';

export type ComposerHandle = {
  /** Opens on a new post. Does nothing while the sheet is open. */
  openNew: (appearBy: FeedAppearBy, prompt?: string) => void;
  openEdit: (post: FeedPost) => void;
  /** `place` names where the reward was earned: what is written there is kept until it is sent. */
  openReward: (place: string, reward: PostReward) => void;
  close: () => void;
};
type Opened = { place: string; draft: Draft; prompt?: string };

/** The sheet in which a member writes a post or changes one. */
export function Composer({ ref, ...rest }: ComposerSettings & Published & { ref?: Ref<ComposerHandle> }) {
  const { title = 'general', _id = '' } = rest.comingFrom ?? {};
  const adminTimeZone = useApp(state => state.adminTimeZone);
  const userTimeZone = useApp(state => state.userTimeZone);
  const name = useApp(state => state.member?.first_name);
  const [opened, setOpened] = useState<Opened>();
  const form = useRef<ComposerFormHandle>(null);

  const open = async (place: string, draft: Draft, prompt?: string) => {
    const kept = await keptPost(place).read();
    setOpened(now => now ?? { place, draft: kept ? { ...kept, reward: draft.reward } : draft, prompt });
  };
  const close = () => setOpened(undefined);
  useImperativeHandle(ref, () => ({
    openNew: (appearBy, prompt) => void open(`${title}/${_id}/${appearBy}`, newDraft(appearBy), prompt),
    openEdit: post => void open(`post/${post._id}`, editedDraft(post, { adminTimeZone, userTimeZone })),
    openReward: (place, reward) =>
      void open(`reward/${place}`, rewardDraft(reward), `What's on your mind, ${name}?`),
    close,
  }));

  return (
    <Sheet isVisible={!!opened} onRequestClose={() => form.current?.leave()} label="Post">
      {opened && <ComposerForm {...rest} {...opened} ref={form} onClose={close} />}
    </Sheet>
  );
}
