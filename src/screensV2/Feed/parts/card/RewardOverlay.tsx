import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ProgressImage } from '@/components/images/ProgressImage';
import { Imagesdomain } from '@/core/config';

const playsFor = 5000;

/** The moving picture behind a reward post, for some seconds from when the post comes into view. */
export function RewardOverlay({ gif }: { gif: string }) {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), playsFor);
    return () => clearTimeout(timer);
  }, []);
  if (isOver) return null;
  return <ProgressImage source={{ uri: Imagesdomain + gif }} style={styles.overlay} />;
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, right: 0, height: '110%', pointerEvents: 'none' },
});
