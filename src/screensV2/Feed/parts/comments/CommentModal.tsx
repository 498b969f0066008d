import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { Sheet } from '@/components/sheets/Sheet';

import type { FeedActionEvent, FeedPost } from '../../records';
import { CommentThread, type CommentThreadHandle, duration } from './CommentThread';
import { commentCountAfter } from './commentEvents';

export type CommentModalHandle = {
  openCommentModal: (postId: string, hasFocus: boolean, post: FeedPost) => void;
  /** Hears every event of the room, the member's own ones, too. */
  changeDataOfCommentModalForSocket: (event: FeedActionEvent) => void;
};
type Props = {
  ref?: Ref<CommentModalHandle>;
  isMentionEnabled: boolean;
  updateCommentCountOfFeed: (postId: string, count: number) => void;
};

/** The comments of a post, in a sheet above its feed. */
export function CommentModal({ ref, isMentionEnabled, updateCommentCountOfFeed }: Props) {
  const [opened, setOpened] = useState<{ post: FeedPost; hasFocus: boolean }>();
  const thread = useRef<CommentThreadHandle>(null);
  const close = () => setOpened(undefined);

  useImperativeHandle(ref, () => ({
    openCommentModal: (_, hasFocus, post) => setOpened({ post, hasFocus }),
    changeDataOfCommentModalForSocket: event => {
      if (!opened) return;
      thread.current?.deliver(event);
      const after = commentCountAfter(event);
      if (after) updateCommentCountOfFeed(after.postId, after.count);
    },
  }));
  return (
    <Sheet
      isVisible={!!opened}
      onRequestClose={close}
      hasBackdrop={false}
      duration={duration}
      label="Comments"
    >
      {opened && (
        <CommentThread
          ref={thread}
          key={opened.post._id}
          isMentionEnabled={isMentionEnabled}
          onClose={close}
          {...opened}
        />
      )}
    </Sheet>
  );
}
