export { StepProgressIndicator } from './StepProgressIndicator';
export { type IStepProgressIndicatorWrapperProps, StepProgressIndicatorWrapper } from './StepProgressIndicatorWrapper';
