import { StyleSheet } from 'react-native';

import info from '@/assets/icons/info.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { MyText } from '@/components/text/MyText';
import { colors, ownColors, theme } from '@/core/theme';

type TileProps = {
  label: string;
  value?: string | number;
  /** Of the row's width. */
  share?: number;
  /** Explains the figure. */
  onPress?: () => void;
};

/** A figure of the journey under its name. */
export const Tile = ({ label, value, share = 1, onPress }: TileProps) => (
  <Touchable
    style={[styles.tile, { flex: share }]}
    disabled={!onPress}
    role={onPress ? 'button' : 'none'}
    onPress={onPress}
  >
    <MyText style={styles.label} maxFontSizeMultiplier={1.3}>
      {label}
    </MyText>
    <MyText style={styles.value} numberOfLines={2} align="center" maxFontSizeMultiplier={1.4}>
      {value}
    </MyText>
  </Touchable>
);

export const InfoButton = ({ about, onPress }: { about: string; onPress?: () => void }) =>
  onPress && (
    <Touchable onPress={onPress} hitSlop={theme.main.hitSlop} aria-label={`About ${about}`}>
      <Icon source={info} size={18} color={colors.black} />
    </Touchable>
  );

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: 5,
    borderRadius: 15,
    backgroundColor: ownColors.journeyTile,
  },
  label: { ...theme.main.description, color: colors.black },
  value: { ...theme.main.title, color: colors.black },
});
