export { ExpertAdviceWrapper } from './ExpertAdviceWrapper';
