export { widgets } from './widgets';
