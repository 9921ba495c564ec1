export { type IProgressBarProps, ProgressBar } from './ProgressBar';
