import { StyleSheet, Text, View } from 'react-native';

import { Imagesdomain } from '@/core/config';
import { colors, theme } from '@/core/theme';

import { ProgressImage } from './ProgressImage';

type Props = {
  /** The key of the picture. */
  image?: string | null;
  name?: string | null;
  size?: number;
  textSize?: number;
  textColor?: string;
  backgroundColor?: string;
  backgroundTransparent?: boolean;
  borderWidth?: number;
  borderColor?: string;
};

/** A round picture of a member, or the first letter of the name. */
export function UserImage(props: Props) {
  const { image, name, size = 40, textSize = 14, textColor = colors.white } = props;
  const { backgroundColor = colors.gray14, backgroundTransparent = false } = props;
  const { borderWidth = 0.25, borderColor = colors.golden } = props;
  const [letter = 'N/A'] = name?.trim() ?? ''; // an emoji is one letter
  const fill = backgroundTransparent ? colors.tranparent : backgroundColor;
  return (
    <View
      style={[
        styles.circle,
        { width: size, height: size, borderRadius: size / 2 },
        { backgroundColor: fill, borderWidth, borderColor },
      ]}
    >
      {image ? (
        <ProgressImage
          source={{ uri: Imagesdomain + image }}
          style={StyleSheet.absoluteFill}
          alt={name ?? ''}
        />
      ) : (
        <Text style={[theme.main.regular, { fontSize: textSize, color: textColor }]}>
          {letter.toUpperCase()}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
