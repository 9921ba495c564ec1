export { StepProgressIndicator } from './StepProgressIndicator';
export {
  type IStepProgressIndicatorWrapperProps,
  StepProgressIndicatorWrapper as default,
} from './StepProgressIndicatorWrapper';
