export { type IProgressStepsProps, ProgressSteps } from './ProgressSteps';
