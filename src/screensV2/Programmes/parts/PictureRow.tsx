import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ProgressImage } from '@/components/images/ProgressImage';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { colors, theme } from '@/core/theme';

type Props = {
  title?: string;
  numberOfTitleLines?: number;
  text?: string;
  image?: string;
  isSelected?: boolean;
  onPress?: () => void;
  /** Below the text. */
  children?: ReactNode;
};

/** A row with a small picture and, beside it, a title and two lines of text. */
export const PictureRow = ({ title, text, image, isSelected = false, onPress, ...more }: Props) => (
  <Touchable style={[styles.row, isSelected && styles.selected]} disabled={!onPress} onPress={onPress}>
    <ProgressImage source={{ uri: image && Imagesdomain + image }} style={styles.picture} />
    <View style={styles.texts}>
      <MyText style={theme.main.title} numberOfLines={more.numberOfTitleLines ?? 1}>
        {title}
      </MyText>
      {!!text && (
        <MyText style={theme.main.miniDesc} numberOfLines={2}>
          {text}
        </MyText>
      )}
      {more.children}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 10,
    marginHorizontal: 10,
    marginTop: 5,
    padding: 5,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.tranparent,
  },
  selected: { borderColor: colors.primary2, backgroundColor: colors.backgorund5 },
  picture: { width: 135, height: 85, borderRadius: 8, backgroundColor: colors.backgorund4 },
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
});
