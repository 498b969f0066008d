import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyText } from '@/components/text/MyText';
import { colors } from '@/core/theme';

export type FieldLabelProps = {
  label?: string;
  labelColor?: string;
  /** Drawn at the right end of the label's row. */
  labelRightView?: () => ReactNode;
  /** Replaces the label's row. */
  labelNode?: ReactNode;
};

/** The caption above a field: golden while the field has the focus. */
export function FieldLabel({
  label,
  labelColor = colors.white,
  labelRightView,
  labelNode,
  isFocused = false,
}: FieldLabelProps & { isFocused?: boolean }) {
  if (labelNode) return labelNode;
  if (!label && !labelRightView) return null;
  return (
    <View style={styles.row}>
      <MyText color={isFocused ? colors.golden : labelColor} style={styles.label}>
        {label}
      </MyText>
      {labelRightView?.()}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 5 },
  label: { flex: 1 },
});
