import { Fragment, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import more from '@/assets/icons/more.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { MyMenu, MyMenuDivider, type MyMenuHandle, MyMenuItem } from '@/components/sheets/MyMenu';
import { showAlert } from '@/core/feedback';
import { useApp } from '@/core/store';
import { colors } from '@/core/theme';

import { onMessageScreen, pinUnPinFeed } from '../../actions';
import { type MenuEntry, menuOf } from '../../menu';
import type { FeedPost } from '../../records';
import type { CardHandlers } from './handlers';

type Props = { post: FeedPost; handlers: CardHandlers };

/** What a member may do with a post. */
export function CardMenu({ post, handlers }: Props) {
  const member = useApp(state => state.member);
  const menu = useRef<MyMenuHandle>(null);
  const entries = menuOf(post, member);
  if (entries.length === 0) return <View style={styles.space} />;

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
    Message: () => onMessageScreen(post.action_info?.action_id ?? ''),
    Report: () => handlers.onReport(post),
    'Block User': () => handlers.onBlockPress(post),
  };
  return (
    <MyMenu
      anchor={
        <Touchable
          style={styles.button}
          hitSlop={reach}
          aria-label="Post menu"
          onPress={() => menu.current?.show()}
        >
          <Icon source={more} size={15} color={colors.silver} />
        </Touchable>
      }
      onRequestClose={() => menu.current?.hide()}
      onRef={handle => {
        menu.current = handle;
      }}
    >
      {entries.map((entry, i) => (
        <Fragment key={entry}>
          {i > 0 && <MyMenuDivider />}
          <MyMenuItem
            onPress={() => {
              menu.current?.hide();
              run[entry]();
            }}
          >
            {entry}
          </MyMenuItem>
        </Fragment>
      ))}
    </MyMenu>
  );
}

const reach = { top: 5, bottom: 5, left: 5, right: 5 };

const styles = StyleSheet.create({
  space: { width: 10 },
  button: { width: 25, height: 25, marginLeft: 8, alignItems: 'center', justifyContent: 'center' },
});
