export { ExpertAdviceWrapper as default } from './ExpertAdviceWrapper';
