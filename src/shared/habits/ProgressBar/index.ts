export { ProgressBar, ProgressLine } from './ProgressBar';
export { type IProgressBarProps, progressBar } from './shape';
