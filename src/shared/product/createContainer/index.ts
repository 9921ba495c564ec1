export { createContainer } from './createContainer';
