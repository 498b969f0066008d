import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Spinner } from '@/components/states/Spinner';
import { colors } from '@/core/theme';

import type { MentionBox } from '../../hooks/useMentions';
import { type MentionedMember, memberName } from '../../mentions';

type Props = {
  box: MentionBox;
  renderMember: (member: MentionedMember) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The members whom the "@" just typed may mean; nothing while there are none. */
export function MentionSuggestions({ box, renderMember, style }: Props) {
  if (!box.isOpen) return null;
  return (
    <ScrollView style={[styles.panel, style]} keyboardShouldPersistTaps="always" nestedScrollEnabled>
      {box.suggestions.length === 0 && <Spinner size="small" color={colors.golden} style={styles.spinner} />}
      {box.suggestions.map((member, i) => (
        <Touchable
          key={member._id ?? i}
          aria-label={`Mention ${memberName(member)}`}
          style={styles.row}
          onPress={() => box.choose(member)}
        >
          {renderMember(member)}
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: 10,
    backgroundColor: colors.backgorund5,
  },
  spinner: { height: 50 },
  row: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 10 },
});
