export { type IProgressAnimationProps, ProgressAnimation as default } from './ProgressAnimation';
