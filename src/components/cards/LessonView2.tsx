import { LessonCard, type LessonCardProps } from './LessonCard';

type Props = LessonCardProps & { enableWarn?: boolean; warn?: boolean };

/** The card of a mission or quest day, with a picture of its own height and a mark for a warning. */
export const LessonView2 = ({ enableWarn = false, warn = false, ...rest }: Props) => (
  <LessonCard {...rest} isNatural hasWarning={enableWarn && warn} />
);
