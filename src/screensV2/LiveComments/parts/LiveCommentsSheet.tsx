import type { ReactNode } from 'react';

import { useComposer } from '../hooks/useComposer';
import type { ChatSource, PastChat } from '../source';
import { ChatSheet, type ChatSheetProps } from './ChatSheet';
import { LiveComments } from './LiveComments';
import { PastComments } from './PastComments';

type Props<Source> = ChatSheetProps & {
  source: Source;
  /** Stands in the place of the pinned comments. */
  banner?: ReactNode;
};

/** A live chat that slides up within its screen. What is being written stays when it closes. */
export function LiveCommentsSheet({ source, banner, ...sheet }: Props<ChatSource>) {
  const composer = useComposer(source);
  return (
    <ChatSheet {...sheet}>
      {close => (
        <LiveComments key={source.id} source={source} composer={composer} banner={banner} onClose={close} />
      )}
    </ChatSheet>
  );
}

/** The same for a chat that can only be read. */
export const PastCommentsSheet = ({ source, banner, ...sheet }: Props<PastChat>) => (
  <ChatSheet {...sheet}>
    {close => <PastComments key={source.id} source={source} banner={banner} onClose={close} />}
  </ChatSheet>
);
