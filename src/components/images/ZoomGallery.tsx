import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { fitContainer, Gallery } from 'react-native-zoom-toolkit';

import { Spinner } from '@/components/states/Spinner';
import { colors } from '@/core/theme';

type Props = { pictures: string[]; index: number };

/** Pictures side by side, each as large as fits. */
export const ZoomGallery = ({ pictures, index }: Props) => (
  <GestureHandlerRootView style={styles.screen}>
    <Gallery
      data={pictures}
      initialIndex={Math.min(index, pictures.length - 1)}
      keyExtractor={(address, place) => `${place} ${address}`}
      renderItem={address => <Picture address={address} />}
    />
  </GestureHandlerRootView>
);

function Picture({ address }: { address: string }) {
  const screen = useWindowDimensions();
  const [shape, setShape] = useState<number>();
  const size = shape ? fitContainer(shape, screen) : screen;
  return (
    <View style={size}>
      <Image
        source={{ uri: address }}
        style={StyleSheet.absoluteFill}
        contentFit="contain"
        alt="Picture"
        onLoad={({ source }) => setShape(source.width / source.height)}
      />
      {!shape && <Spinner size="small" color={colors.golden} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
