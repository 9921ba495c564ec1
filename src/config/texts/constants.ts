import { GLOBAL_CONSTANT } from '../brand-constants';
import { COMMON_TEXTS, type ITexts } from './commonTexts';

/** What the app says until the back end's texts are laid over it at launch, key by key. */
export const CONSTANTS: ITexts = { ...COMMON_TEXTS, ...GLOBAL_CONSTANT.TEXTS };
