import { LessonCard, type LessonCardProps } from './LessonCard';

/** The card of a lesson, recording, document or programme. */
export const LessonView = (props: LessonCardProps) => <LessonCard {...props} isNatural={false} />;
