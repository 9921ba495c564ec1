export { type SupportKind, useContactSupportClick } from './useContactSupportClick';
