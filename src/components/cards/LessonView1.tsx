import { LessonCard, type LessonCardProps } from './LessonCard';

/** A lesson's card with a title of one line. */
export const LessonView1 = ({ numberOfTitleLines = 1, ...rest }: LessonCardProps) => (
  <LessonCard {...rest} numberOfTitleLines={numberOfTitleLines} isNatural={false} />
);
