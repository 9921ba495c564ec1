import { createContext, use } from 'react';

import type { CONSTANTS } from '@/config/texts';

type BuiltInTexts = typeof CONSTANTS;
type ServerTexts = Record<'currency' | 'ADDED_TO_CART' | 'GO_TO_CART' | 'OUT_OF_STOCK_TEXT', string>;

/** The app's texts by name. Any of them may be missing, so a reader brings its own: `texts.CART_TEXT ?? ''`. */
export type ITextCopies = Readonly<Partial<BuiltInTexts & ServerTexts>>;

export const LocalisationContext = createContext<ITextCopies>({});

export const useLocalisationContext = (): ITextCopies => use(LocalisationContext);
