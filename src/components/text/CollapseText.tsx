import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { colors, theme } from '@/core/theme';

import { useLineCount } from './useLineCount';

type Props = { desc?: string; numOfLines?: number; style?: StyleProp<TextStyle> };

/** A text cut to a few lines, with a link to all of it when there is more. */
export function CollapseText({ desc = '', numOfLines = 2, style }: Props) {
  const [isCollapsed, setIsCollapsed] = useState(true);
  const { lines, measure } = useLineCount([theme.main.description, style]);
  const needsToggle = lines > numOfLines;
  return (
    <View>
      <Text
        style={[theme.main.description, style]}
        numberOfLines={needsToggle && isCollapsed ? numOfLines : undefined}
      >
        {desc}
      </Text>
      <Text
        style={[theme.main.description, style, styles.copy]}
        aria-hidden
        accessibilityElementsHidden
        importantForAccessibility="no-hide-descendants"
        {...measure}
      >
        {desc}
      </Text>
      {needsToggle && (
        <Pressable
          role="button"
          style={styles.link}
          hitSlop={theme.main.hitSlop}
          onPress={() => setIsCollapsed(!isCollapsed)}
        >
          <Text style={styles.linkText}>{isCollapsed ? 'See More' : 'See Less'}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  copy: { position: 'absolute', left: 0, right: 0, color: colors.tranparent },
  link: { alignSelf: 'flex-start' },
  linkText: {
    ...theme.main.regular,
    fontSize: 12,
    lineHeight: undefined,
    color: colors.primary2,
    textDecorationLine: 'underline',
  },
});
