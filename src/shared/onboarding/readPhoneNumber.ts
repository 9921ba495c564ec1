const PHONE_WITH_COUNTRY_CODE_REGEX = /^(?:\+91|\+191|91|0)(\d{10})$/;

export const withoutCountryCode = (number: string): string => PHONE_WITH_COUNTRY_CODE_REGEX.exec(number)?.[1] ?? number;

/** The number as the back end knows it. Phones fill it in as "+91 98765 43210". */
export const readPhoneNumber = (text: string): string => withoutCountryCode(text.replace(/[\s-]/g, ''));
