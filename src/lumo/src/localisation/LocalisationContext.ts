import { createContext, use } from 'react';

import { CONSTANTS, type ITexts } from '@/config/texts';

/** The app's texts by name. All are there, so no reader brings one of its own. */
export type ITextCopies = ITexts;

export const LocalisationContext = createContext<ITextCopies>(CONSTANTS);

export const useLocalisationContext = (): ITextCopies => use(LocalisationContext);
