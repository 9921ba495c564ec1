export { createCardActions } from './createCardActions';
