export { QuestionAndAnswer as default } from './QuestionAndAnswer';
