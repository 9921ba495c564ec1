export { type ITextCopies, LocalisationContext, useLocalisationContext } from './LocalisationContext';
