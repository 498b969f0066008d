import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import arrow from '@/assets/icons/chevron_down.png';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/images/Icon';
import { Collapsible } from '@/components/layout/Collapsible';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

type Props = {
  title: string;
  /** Beside the title. */
  mark?: ReactNode;
  isOpen: boolean;
  onToggle: () => void;
  children: ReactNode;
};

/** A box whose title folds its content away and out again. */
export const FoldingBox = ({ title, mark, isOpen, onToggle, children }: Props) => (
  <View style={styles.box}>
    <Touchable style={styles.head} aria-expanded={isOpen} aria-label={title} onPress={onToggle}>
      <MyText type="M" style={styles.title}>
        {title}
      </MyText>
      {mark}
      <View style={isOpen && styles.open}>
        <Icon source={arrow} size={14} color={colors.silver} />
      </View>
    </Touchable>
    <Collapsible isOpen={isOpen}>{children}</Collapsible>
  </View>
);

const styles = StyleSheet.create({
  box: { borderRadius: 10, backgroundColor: colors.boxColor, borderWidth: 1, borderColor: colors.boxBorder },
  head: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15 },
  title: { flex: 1, fontSize: theme.textSize.regular, lineHeight: 20 },
  open: { transform: [{ rotate: '180deg' }] },
});
