import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProgressImage } from '@/components/images/ProgressImage';
import type { PictureSource } from '@/components/images/pictureProps';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

type Props = {
  title?: string;
  /** The badge of its level. */
  picture?: PictureSource;
  /** At the end of its heading. */
  end?: ReactNode;
  /** The figures by their names. */
  tiles: Record<string, string | number | undefined>;
  children?: ReactNode;
};

/** A mission with its figures. */
export const MissionBox = ({ title, picture, end, tiles, children }: Props) => (
  <View style={styles.box}>
    <View style={styles.header}>
      {picture && <ProgressImage source={picture} style={styles.badge} resizeMode="contain" />}
      <MyText style={styles.title}>{title}</MyText>
      {end}
    </View>
    <View style={styles.tiles}>
      {Object.entries(tiles).map(([label, value]) => (
        <View key={label} style={styles.tile}>
          <MyText style={styles.label} align="center">
            {label}
          </MyText>
          <MyText style={theme.main.title} numberOfLines={2} align="center">
            {value}
          </MyText>
        </View>
      ))}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { borderRadius: 10, padding: 10, gap: 12, backgroundColor: colors.boxColor },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  badge: { width: 25, height: 25 },
  title: { ...theme.main.title, flex: 1 },
  tiles: { flexDirection: 'row', gap: 10 },
  tile: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: colors.box2,
  },
  label: { ...theme.main.description, color: colors.primary2 },
});
