import { MyText } from '@/components/text/MyText';
import { colors, theme } from '@/core/theme';

import { LessonCard, type LessonCardProps } from './LessonCard';

type Props = LessonCardProps & {
  /** Leads from a description that is cut to the whole one. */
  onDetailPress?: () => void;
};

const longest = 75;

/** A lesson's card with a title of one line, and the beginning of its description. */
export function LessonView1({ numberOfTitleLines = 1, description = '', onDetailPress, ...rest }: Props) {
  const isCut = description.length > longest;
  return (
    <LessonCard {...rest} numberOfTitleLines={numberOfTitleLines} isNatural={false}>
      {description !== '' && (
        <MyText style={theme.main.miniDesc}>
          {isCut ? `${description.slice(0, longest)}... ` : description}
          {isCut && onDetailPress && (
            <MyText fontSize={12} underlined color={colors.primary2} onPress={onDetailPress}>
              view more
            </MyText>
          )}
        </MyText>
      )}
    </LessonCard>
  );
}
