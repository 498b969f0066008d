import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';

import { colors, theme } from '@/core/theme';

type Props = {
  icon?: ImageSourcePropType;
  text1?: string | number;
  /** The caption below. */
  text2?: string;
  /** Leaves the icon its own colours. */
  noTint?: boolean;
  backgroundColor?: string;
  text1Color?: string;
  mb?: number;
  ph?: number;
};

/** A count in a pill, with an icon and a caption. */
export function ItemCountView({ icon, text1 = '', text2 = '', noTint = false, ...rest }: Props) {
  const { backgroundColor = colors.gray14, text1Color = colors.white, mb = 5, ph = 10 } = rest;
  return (
    <View style={styles.column}>
      <View style={[styles.pill, { backgroundColor, marginBottom: mb, paddingHorizontal: ph }]}>
        {icon && (
          <Image
            source={icon}
            style={styles.icon}
            resizeMode="contain"
            tintColor={noTint ? undefined : colors.primary2}
          />
        )}
        <Text style={[styles.text, { color: text1Color }]} maxFontSizeMultiplier={1.3}>
          {text1}
        </Text>
      </View>
      {text2 !== '' && (
        <Text style={[styles.text, styles.caption]} maxFontSizeMultiplier={1.3}>
          {text2}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  pill: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6, borderRadius: 999 },
  icon: { width: 15, height: 15, marginRight: 10 },
  text: { fontFamily: theme.fonts.medium, fontSize: 14, includeFontPadding: false },
  caption: { fontSize: theme.textSize.description, color: colors.silver },
});
