export { type ILogButtonProps, LogButton } from './LogButton';
