const PHONE_WITH_COUNTRY_CODE_REGEX = /^(?:\+91|\+191|91|0)(\d{10})$/;

/** The number as the back end knows it. Phones fill it in as "+91 98765 43210". */
export function readPhoneNumber(text: string): string {
  const number = text.replace(/[\s-]/g, '');
  return PHONE_WITH_COUNTRY_CODE_REGEX.exec(number)?.[1] ?? number;
}
