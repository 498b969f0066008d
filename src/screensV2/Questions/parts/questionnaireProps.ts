import type { ReactNode, RefObject } from 'react';

import type { QuestionnaireOptions } from '../hooks/useQuestionnaire';

export type QuestionnaireHandle = {
  /** Saves all answers of a mission, as the button below the questions does. */
  onSubmitMissionQuestions: () => Promise<void>;
};

export type QuestionnaireProps = QuestionnaireOptions & {
  /** Takes the way to save single answers away. */
  noSingalSave?: boolean;
  /** Shows what the coach has replied; `hideAllRepliesButton` leaves it at the replies to single answers. */
  replies?: boolean;
  hideAllRepliesButton?: boolean;
  /** Stands above the questions. */
  headerComponent?: () => ReactNode;
  onRef?: RefObject<QuestionnaireHandle | null>;
  /** Heads the PDF of the answers. */
  title?: string;
  /** HTML for the PDF: at its upper right corner, and below its first line. */
  pdfHeading?: string;
  pdfDescription?: string;
};
