export type { IFormOptions } from './createFormEngine';
export {
  arrivingStep,
  type FormId,
  type FormOption,
  type FormQuestionInstance,
  getShouldHideNextButtonFlag,
  type IAnswerRecord,
  type IFormAction,
  type IFormBanner,
  type IFormEvent,
  type OptionId,
} from './step';
export { type FormQuestionsResult, useFormQuestions } from './useFormQuestions';
