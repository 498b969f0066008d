import { StyleSheet, useWindowDimensions } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AutoSizeImage } from '@/components/images/AutoSizeImage';
import { Imagesdomain } from '@/core/config';

type Props = { image?: string; label?: string; onPress?: () => unknown };

/** A picture as wide as the page, in its own shape; it may lead somewhere. */
export function WidePicture({ image, label, onPress }: Props) {
  const width = useWindowDimensions().width - 20;
  if (!image) return null;
  const picture = (
    <AutoSizeImage
      source={{ uri: Imagesdomain + image }}
      width={width}
      defaultSize={{ height: 110 }}
      imageStyle={styles.picture}
    />
  );
  if (!onPress) return picture;
  return (
    <Touchable aria-label={label} onPress={onPress}>
      {picture}
    </Touchable>
  );
}

const styles = StyleSheet.create({ picture: { borderRadius: 10 } });
