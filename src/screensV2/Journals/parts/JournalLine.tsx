import { StyleSheet } from 'react-native';

import { MyAutoGrowTextField } from '@/components/fields/MyAutoGrowTextField';
import type { FieldHandle } from '@/components/fields/MyTextField';
import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  /** A saved page is read; its lines can't be changed. */
  editable: boolean;
  /** What the line answers; such a line is required. */
  prompt?: string;
  /** Names a line without a prompt for those who can't see it. */
  name?: string;
  placeholder?: string;
  onRef?: (field: FieldHandle | null) => void;
};

/** A line of a diary: nothing but the text and a rule below it, and not even that once it is written. */
export const JournalLine = ({ prompt, name, editable, ...rest }: Props) => (
  <MyAutoGrowTextField
    {...rest}
    editable={editable}
    aria-label={prompt ?? name}
    labelNode={
      prompt && (
        <MyText style={styles.prompt}>
          {prompt}
          {editable && <MyText color={colors.delete}> *</MyText>}
        </MyText>
      )
    }
    style={[styles.line, !editable && styles.written]}
  />
);

const styles = StyleSheet.create({
  prompt: { ...theme.main.description, color: colors.text, marginTop: 18 },
  line: {
    // The focus gives the rule its colour
    borderWidth: 0,
    borderBottomWidth: 1,
    borderRadius: 0,
    minHeight: 42,
    // A diary page is read as a whole
    maxHeight: 10_000,
    paddingHorizontal: 0,
    paddingTop: 8,
    paddingBottom: 10,
    backgroundColor: colors.tranparent,
    fontFamily: theme.fonts.regular,
    fontSize: 16,
    lineHeight: 24,
  },
  written: { borderBottomWidth: 0, paddingBottom: 0 },
});
