export { type IQuestionAndAnswerProps, QuestionAndAnswer as default } from './QuestionAndAnswer';
