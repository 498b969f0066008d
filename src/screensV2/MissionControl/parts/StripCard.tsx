import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ProgressImage } from '@/components/images/ProgressImage';
import { MyText } from '@/components/text/MyText';
import { Imagesdomain } from '@/core/config';
import { colors, theme } from '@/core/theme';

type Props = {
  title?: string;
  description?: string;
  /** A key in the file store. */
  picture?: string;
  onPress: () => void;
  /** The button at its foot. */
  children?: ReactNode;
};

/** One of several cards side by side, all as high as the highest. */
export const StripCard = ({ title, description, picture, onPress, children }: Props) => (
  // The whole card takes presses; keyboards and screen readers find its title and its button
  <Touchable style={styles.card} accessible={false} role="none" tabIndex={-1} onPress={onPress}>
    {!!picture && <ProgressImage source={{ uri: Imagesdomain + picture }} style={styles.picture} />}
    <View style={styles.body}>
      <MyText style={theme.main.title} onPress={onPress}>
        {title}
      </MyText>
      {!!description && <MyText style={theme.main.description}>{description}</MyText>}
      <View style={styles.foot}>{children}</View>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { width: 300, borderRadius: 10, backgroundColor: colors.boxColor, overflow: 'hidden' },
  picture: { width: '100%', height: 170 },
  body: { flex: 1, padding: 10, gap: 3 },
  foot: { flex: 1, justifyContent: 'flex-end' },
});

/** How such cards stand in their section: they run on to the edge of the screen. */
export const strip = StyleSheet.create({
  section: { marginTop: 30 },
  row: { marginHorizontal: -10, marginTop: 10 },
  cards: { gap: 10, paddingHorizontal: 10 },
});
