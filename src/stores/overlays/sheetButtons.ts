/** The look of a button that the back end describes for a sheet. */
export const CtaVariants = { PRIMARY: 'PRIMARY', SECONDARY: 'SECONDARY' } as const;

/** The buttons of an account deletion's first step. The primary one keeps the account. */
export const CtaIdentifier = { DETAILS_PRIMARY: 'DETAILS_PRIMARY', DETAILS_SECONDARY: 'DETAILS_SECONDARY' } as const;
