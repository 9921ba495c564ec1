export { SelfAssessmentHome } from './SelfAssessmentHome';
