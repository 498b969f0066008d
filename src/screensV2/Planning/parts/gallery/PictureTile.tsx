import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ProgressImage } from '@/components/images/ProgressImage';
import { RemoveCross } from '@/components/images/RemoveCross';
import { colors } from '@/core/theme';

type Props = {
  address: string;
  width: number;
  height?: number;
  label: string;
  onPress: () => void;
  onRemove: () => void;
};

/** A picture that a press shows large, with the way to take it out. */
export const PictureTile = ({ address, width, height = width, label, onPress, onRemove }: Props) => (
  <View>
    <Touchable aria-label={label} onPress={onPress}>
      <ProgressImage source={{ uri: address }} style={[styles.picture, { width, height }]} />
    </Touchable>
    <RemoveCross onPress={onRemove} />
  </View>
);

const styles = StyleSheet.create({ picture: { borderRadius: 10, backgroundColor: colors.boxColor } });
