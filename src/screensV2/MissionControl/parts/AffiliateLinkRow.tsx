import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import copy from '@/assets/icons/copy.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { MyMenu, MyMenuDivider, type MyMenuHandle, MyMenuItem } from '@/components/sheets/MyMenu';
import { Spinner } from '@/components/states/Spinner';
import { MyText } from '@/components/text/MyText';
import { showAlert } from '@/core/feedback';
import { CopyText } from '@/core/platform/clipboard';
import { call, succeeded } from '@/core/server';
import { colors, theme } from '@/core/theme';
import { useOnce } from '@/core/turns/useOnce';

import { createAppLink } from '../api';
import type { AffiliateLink } from '../records';
import { copyWebLink } from '../webLink';

type Props = {
  link: AffiliateLink;
  place: number;
  /** What the menu calls it. */
  kind?: 'Link' | 'Url';
  /** Whether it has been copied here: the list keeps that, since a search takes rows away. */
  isCopied: boolean;
  onCopied: () => void;
};

/** One thing to recommend, with a button that copies its link for the web or into the app. */
export function AffiliateLinkRow({ link, place, kind = 'Link', isCopied, onCopied }: Props) {
  const menu = useRef<MyMenuHandle>(null);
  const { running, once } = useOnce<'app'>();
  const hide = () => menu.current?.hide();

  const take = async (address: string | Promise<string>, message: string) => {
    const isTaken = await CopyText(address, message);
    if (isTaken) onCopied();
    return isTaken;
  };
  const copyAppLink = () =>
    once('app', async () => {
      hide();
      let problem = '';
      const made = async () => {
        const reply = await call(createAppLink, link);
        if (succeeded(reply) && reply.url) return reply.url;
        problem = reply.message;
        throw new Error('There is no link to copy');
      };
      const isTaken = await take(link.branch_code || made(), 'Link copied for Mobile app');
      if (!isTaken) showAlert('Not Copied', problem);
    });
  const takeWebLink = () => {
    hide();
    void copyWebLink(link, async address => {
      if (!(await take(address, 'Link copied for Web'))) showAlert('Not Copied');
    });
  };

  const button = (
    <Touchable
      style={styles.button}
      hitSlop={theme.main.hitSlop}
      disabled={running !== undefined}
      aria-label={`Copy the link: ${link.sale_page_title}`}
      onPress={() => (link.is_orivel_app ? copyAppLink() : menu.current?.show())}
    >
      {running ? (
        <Spinner size="small" color={colors.primary2} />
      ) : (
        <Icon source={copy} size={20} color={colors.primary2} />
      )}
      <MyText color={colors.golden}>{isCopied ? 'Copied' : 'Copy'}</MyText>
    </Touchable>
  );
  return (
    <View style={styles.box}>
      <MyText>
        {place}.{'  '}
        {link.sale_page_title}
      </MyText>
      <View style={styles.end}>
        {link.is_orivel_app ? (
          button
        ) : (
          <MyMenu
            anchor={button}
            onRequestClose={hide}
            onRef={handle => {
              menu.current = handle;
            }}
          >
            <MyMenuItem onPress={takeWebLink}>Copy Web {kind}</MyMenuItem>
            <MyMenuDivider />
            <MyMenuItem onPress={() => void copyAppLink()}>Copy App {kind}</MyMenuItem>
          </MyMenu>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 10, padding: 10, gap: 5, borderRadius: 5, backgroundColor: colors.boxColor },
  end: { alignItems: 'flex-end' },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 30 },
});
