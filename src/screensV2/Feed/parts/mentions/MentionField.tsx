import type { Ref } from 'react';

import { HighlightedField } from '@/components/fields/HighlightedField';
import type { HighlightedFieldHandle, HighlightedFieldProps } from '@/components/fields/highlighted';

import type { MentionBox } from '../../hooks/useMentions';
import { convertToMentionabableText } from '../../segments';

type Props = Omit<HighlightedFieldProps, 'runs' | 'onChangeText' | 'caret'> & {
  box: MentionBox;
  ref?: Ref<HighlightedFieldHandle>;
};

/** The field in which a post or a comment is written, with the mentioned members in gold. */
export const MentionField = ({ box, ...rest }: Props) => (
  <HighlightedField
    {...rest}
    runs={convertToMentionabableText(box.text, box.mentions)}
    caret={box.caret}
    onChangeText={box.change}
  />
);
