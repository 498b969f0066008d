import { useRef, useState } from 'react';

import { type Failure, type Reply, succeeded } from '@/core/server';

import type { FeedPost } from '../../records';

type Opened<Detail> = { postId?: string; isLoading: boolean; detail?: Detail };

/**
 * What a sheet shows of the post it was opened for, loaded anew at every opening. A reply that comes after the sheet
 * was closed, or opened for another post, is dropped.
 */
export function useDetails<Detail>(
  ask: (postId: string) => Promise<Reply<Detail>>,
  onFailed?: (reply: Failure) => void,
) {
  const [opened, setOpened] = useState<Opened<Detail>>({ isLoading: false });
  const run = useRef(0);
  const load = async (postId: string) => {
    run.current += 1;
    const mine = run.current;
    setOpened({ postId, isLoading: true });
    const reply = await ask(postId);
    if (mine !== run.current) return;
    setOpened({ postId, isLoading: false, detail: succeeded(reply) ? reply : undefined });
    if (!succeeded(reply)) onFailed?.(reply);
  };
  return {
    ...opened,
    open: ({ _id: postId }: FeedPost) => load(postId),
    /** Asks again after a failure. */
    retry: () => void (opened.postId && load(opened.postId)),
    close: () => {
      run.current += 1;
      setOpened({ isLoading: false });
    },
    /** Changes what is shown, if anything is. */
    change: (edit: (detail: Detail) => Detail) =>
      setOpened(now => (now.detail ? { ...now, detail: edit(now.detail) } : now)),
  };
}
