export { AssessmentQuestions } from './AssessmentQuestions';
