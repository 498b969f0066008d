import { EntryMenu } from '@/components/sheets/EntryMenu';
import { showAlert } from '@/core/feedback';
import { useApp } from '@/core/store';

import { pinUnPinFeed } from '../../actions';
import { type MenuEntry, menuOf } from '../../menu';
import type { FeedPost } from '../../records';
import type { CardHandlers } from './handlers';

type Props = { post: FeedPost; handlers: CardHandlers };

/** What a member may do with a post. */
export function CardMenu({ post, handlers }: Props) {
  const member = useApp(state => state.member);
  const entries = menuOf(post, member);
  if (entries.length === 0) return null;

  const remove = () =>
    showAlert(
      'Alert',
      'Are you sure you want to delete Feed?',
      [{ text: 'Cancel' }, { text: 'OK', onPress: () => void handlers.deleteFeedApi(post) }],
      { isDismissible: true },
    );
  const run: Record<MenuEntry, () => unknown> = {
    Edit: () => handlers.setUpdateFeedData(post),
    Delete: remove,
    Pin: () => pinUnPinFeed(post),
    Unpin: () => pinUnPinFeed(post),
    Message: () => handlers.onMessageScreen(post),
    Report: () => handlers.onReport(post),
    'Block User': () => handlers.onBlockPress(post),
  };
  const offered = Object.fromEntries(entries.map(entry => [entry, run[entry]]));
  return <EntryMenu label="Post menu" entries={offered} />;
}
