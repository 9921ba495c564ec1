export { CornerBackButton } from './CornerBackButton';
