import type { FC, Ref } from 'react';

import type { FeedAppearBy, FeedPost, FeedScope, FeedSetting } from '../../records';

export type ComposerHandle = {
  /** Opens on a new post. Does nothing while the sheet is open. */
  openNew: (appearBy: FeedAppearBy, prompt?: string) => void;
  openEdit: (post: FeedPost) => void;
  close: () => void;
};
type Props = {
  ref?: Ref<ComposerHandle>;
  /** Where a new post belongs; a post's own page takes none. */
  comingFrom?: FeedScope;
  feedSetting: FeedSetting;
  isMentionEnabled: boolean;
  onCreated: (appearBy: FeedAppearBy) => void;
  onUpdated: (postId: string) => void;
};

/** The sheet in which a member writes a post or changes one. */
export const Composer: FC<Props> = () => null;
