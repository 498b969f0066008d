import { StyleSheet } from 'react-native';

import { ProgressImage } from '@/components/images/ProgressImage';
import { Imagesdomain } from '@/core/config';

/** A pod's picture over the whole width; a pod without one has none. */
export const PodPicture = ({ image }: { image?: string }) =>
  image ? (
    <ProgressImage source={{ uri: Imagesdomain + image }} style={styles.picture} resizeMode="contain" />
  ) : null;

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 3 / 2 } });
