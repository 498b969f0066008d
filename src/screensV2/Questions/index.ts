export { lacksRequiredAnswer } from './answers';
export { saveAnswers } from './api';
export { GenericQuestionsScreen, type QuestionnaireHandle } from './parts/GenericQuestionsScreen';
export { MissionQuestions, MissionQuestions2 } from './parts/MissionQuestions';
export type { CoachReply, QuestionnaireAnswer, QuestionnaireQuestion } from './records';
