import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { nativeDriver } from '@/core/platform/animation';
import { useApp } from '@/core/store';
import { colors } from '@/core/theme';

export type LiveCommentsHandle = {
  /** Opens the chat, or closes it when it is open; with a value it does as told. */
  openModal: (isOpen?: boolean) => void;
};
export type ChatSheetProps = {
  ref?: Ref<LiveCommentsHandle>;
  /** The share of the screen's height that it takes. */
  flex?: number;
  /** Whether it slides up as soon as it is there. */
  isOpenAtFirst?: boolean;
};

/** A sheet that slides up within its screen, over the lower part of it. */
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
  const isSignedIn = useApp(state => state.member !== null);

  useImperativeHandle(ref, () => ({
    openModal: (next = !isOpen) => {
      if (next) setIsDrawn(true);
      setIsOpen(next);
    },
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
    <Animated.View style={[styles.sheet, { height: `${flex * 100}%`, transform: [{ translateY }] }]}>
      {children(() => setIsOpen(false))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
    backgroundColor: colors.backgorund3,
  },
});
