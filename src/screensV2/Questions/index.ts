export { lacksRequiredAnswer } from './answers';
export { printedPage } from './answersPage';
export { closeNinetyDayPlan, saveAnswers } from './api';
export { hasEnded } from './dates';
export { GenericQuestionsScreen } from './parts/GenericQuestionsScreen';
export { MissionQuestions, MissionQuestions2 } from './parts/MissionQuestions';
export type { QuestionnaireHandle } from './parts/questionnaireProps';
export { type Replies, RepliesPanel } from './parts/RepliesPanel';
export type {
  CoachReply,
  NinetyDayContent,
  NinetyDayPlan,
  QuestionnaireAnswer,
  QuestionnaireQuestion,
} from './records';
