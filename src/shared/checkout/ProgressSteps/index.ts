export { ProgressSteps } from './ProgressSteps';
