export { CONSTANTS } from './constants';
