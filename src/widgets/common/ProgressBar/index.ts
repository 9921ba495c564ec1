export { type IProgressBarProps, ProgressBar as default } from './ProgressBar';
