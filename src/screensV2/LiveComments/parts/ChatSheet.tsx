import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { headerHeight } from '@/components/layout/Header';
import { nativeDriver } from '@/core/platform/animation';
import { useApp } from '@/core/store';
import { colors } from '@/core/theme';

export type LiveCommentsHandle = {
  /** Opens the chat, or closes it when it is open; with a value it does as told. */
  openModal: (isOpen?: boolean) => void;
  isOpen: () => boolean;
};
export type ChatSheetProps = {
  ref?: Ref<LiveCommentsHandle>;
  /** The share of the screen's height that it takes. */
  flex?: number;
  /** Whether it slides up as soon as it is there. */
  isOpenAtFirst?: boolean;
};

/** A sheet that slides up within its screen, over the lower part of it. The header stays free in any case. */
export function ChatSheet({
  ref,
  flex = 0.57,
  isOpenAtFirst = false,
  children,
}: ChatSheetProps & { children: (close: () => void) => ReactNode }) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  const [isDrawn, setIsDrawn] = useState(isOpenAtFirst);
  const [shown] = useState(() => new Animated.Value(0));
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const isSignedIn = useApp(state => state.member !== null);

  useImperativeHandle(ref, () => ({
    openModal: (next = !isOpen) => {
      if (next) setIsDrawn(true);
      setIsOpen(next);
    },
    isOpen: () => isOpen,
  }));
  useEffect(() => {
    Animated.timing(shown, {
      toValue: isOpen ? 1 : 0,
      duration: 700,
      ...nativeDriver,
    }).start(({ finished }) => finished && setIsDrawn(isOpen));
  }, [shown, isOpen]);

  // An earlier closing may end in the moment of the opening
  if ((!isOpen && !isDrawn) || !isSignedIn) return null;
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [height * flex, 0] });
  return (
    <View style={styles.place}>
      <View style={[styles.free, { minHeight: top + headerHeight }]} />
      <Animated.View style={[styles.sheet, { flexBasis: `${flex * 100}%`, transform: [{ translateY }] }]}>
        {children(() => setIsOpen(false))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  free: { flexGrow: 1, pointerEvents: 'none' },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
    backgroundColor: colors.backgorund3,
  },
});
