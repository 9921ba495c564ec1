export { CONSTANTS, type ITexts } from './constants';
