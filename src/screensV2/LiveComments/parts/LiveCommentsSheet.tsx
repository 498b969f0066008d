import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { nativeDriver } from '@/core/platform/animation';
import { useApp } from '@/core/store';
import { colors } from '@/core/theme';

import { useComposer } from '../hooks/useComposer';
import type { ChatSource } from '../source';
import { LiveComments } from './LiveComments';

export type LiveCommentsHandle = {
  /** Opens the chat, or closes it when it is open. */
  openModal: () => void;
};
type Props = {
  ref?: Ref<LiveCommentsHandle>;
  source: ChatSource;
  /** The share of the screen's height that it takes. */
  flex?: number;
};

/** A live chat that slides up within its screen, over the lower part of it. */
export function LiveCommentsSheet({ ref, source, flex = 0.57 }: Props) {
  const composer = useComposer(source);
  const [isOpen, setIsOpen] = useState(false);
  const [isDrawn, setIsDrawn] = useState(false);
  const [shown] = useState(() => new Animated.Value(0));
  const { height } = useWindowDimensions();
  const isSignedIn = useApp(state => state.member !== null);

  useImperativeHandle(ref, () => ({
    openModal: () => {
      setIsDrawn(true);
      setIsOpen(!isOpen);
    },
  }));
  useEffect(() => {
    Animated.timing(shown, {
      toValue: isOpen ? 1 : 0,
      duration: 700,
      ...nativeDriver,
    }).start(({ finished }) => finished && !isOpen && setIsDrawn(false));
  }, [shown, isOpen]);

  if (!isDrawn || !isSignedIn) return null;
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [height * flex, 0] });
  return (
    <Animated.View style={[styles.sheet, { height: `${flex * 100}%`, transform: [{ translateY }] }]}>
      <LiveComments key={source.id} source={source} composer={composer} onClose={() => setIsOpen(false)} />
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
