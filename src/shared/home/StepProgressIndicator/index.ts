export { StepProgressIndicator } from './StepProgressIndicator';
export { StepProgressIndicatorWrapper } from './StepProgressIndicatorWrapper';
