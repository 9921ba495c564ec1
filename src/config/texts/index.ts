export type { ITexts } from './commonTexts';
export { CONSTANTS } from './constants';
