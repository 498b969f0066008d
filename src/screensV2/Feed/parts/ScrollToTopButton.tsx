import type { FlashListRef } from '@shopify/flash-list';
import { type Ref, type RefObject, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import arrow from '@/assets/icons/arrow_up.png';
import { Touchable } from '@/components/buttons/Touchable';
import { colors } from '@/core/theme';

import type { FeedPost } from '../records';

export type ScrollToTopHandle = { onIndexChange: (index: number) => void };
type Props = { ref?: Ref<ScrollToTopHandle>; list_ref: RefObject<FlashListRef<FeedPost> | null> };

/** Leads back to the newest posts once the member has scrolled past some of them. */
export function ScrollToTopButton({ ref, list_ref }: Props) {
  const [isShown, setIsShown] = useState(false);
  useImperativeHandle(ref, () => ({ onIndexChange: index => setIsShown(index > 5) }), []);
  if (!isShown) return null;
  return (
    <Touchable
      style={styles.button}
      aria-label="Back to the newest posts"
      onPress={() => list_ref.current?.scrollToOffset({ offset: 0, animated: true })}
    >
      <Image source={arrow} style={styles.arrow} tintColor={colors.black} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    width: 45,
    height: 45,
    borderRadius: 22.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary2,
    boxShadow: `0 2px 8px ${colors.black}88`,
  },
  arrow: { width: 15, height: 15 },
});
