import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

/** Unfolds its content, and folds it again; while it is closed there is none. */
export function Collapsible({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [share] = useState(() => new Animated.Value(0));
  const [height, setHeight] = useState(0);
  const [isThere, setIsThere] = useState(false);
  if (isOpen && !isThere) setIsThere(true);

  useEffect(() => {
    if (height === 0) return;
    // Heights can't be animated outside the script
    const move = Animated.timing(share, { toValue: isOpen ? 1 : 0, duration: 200, useNativeDriver: false });
    move.start(({ finished }) => finished && !isOpen && setIsThere(false));
    return () => move.stop();
  }, [share, isOpen, height]);

  if (!isThere) return null;
  return (
    <Animated.View style={[styles.window, { opacity: share, height: Animated.multiply(share, height) }]}>
      <View style={styles.content} onLayout={event => setHeight(event.nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  content: { position: 'absolute', width: '100%' },
});
