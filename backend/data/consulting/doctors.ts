import { categoryName } from '../brands.ts';

/** The fields of the doctors that are called otherwise than the shop's category. */
const FIELDS: Readonly<Record<string, string>> = {
  hair: 'is_hc',
  performance: 'is_sh',
  nutrition: 'weight',
  'intimate-care': 'body-care',
};

/** The field of the doctors for a category of the shop. A field stays what it is. */
export const fieldOf = (category: string): string => (Object.hasOwn(FIELDS, category) ? FIELDS[category]! : category);

/** "is_hc" and "hair" both read "Hair". */
export const titleOfField = (field: string): string =>
  categoryName(Object.keys(FIELDS).find((category) => FIELDS[category] === field) ?? field);

export const EARLIER_DOCTOR = { id: 'dr-ananya-rao', name: 'Dr. Ananya Rao', qualification: 'MBBS, MD' };
export const DOCTOR_ON_DUTY = 'Dr. Kavita Iyer';
