export { LogButton } from './LogButton';
