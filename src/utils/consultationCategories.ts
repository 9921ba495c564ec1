interface Category {
  /** The back end's. */
  code: string;
  name: string;
  cartName: string;
  title: string;
  alsoChosenAs?: readonly string[];
}

const HAIR: Category = { code: 'is_hc', name: 'hair', cartName: 'HAIR', title: 'Hair' };

/** The categories in which doctors can be consulted. */
const CATEGORIES: readonly Category[] = [
  HAIR,
  { code: 'skin', name: 'skin', cartName: 'SKIN', title: 'Skin' },
  { code: 'is_sh', name: 'performance', cartName: 'PERFORMANCE', title: 'Performance' },
  { code: 'weight', name: 'weight', cartName: 'WEIGHT', title: 'Weight', alsoChosenAs: ['NUTRITION', 'nutrition'] },
  { code: 'beard', name: 'beard', cartName: 'BEARD', title: 'Beard' },
  { code: 'pcos', name: 'pcos', cartName: 'PCOS', title: 'pcos' },
  {
    code: 'body-care',
    name: 'body-care',
    cartName: 'BODY_CARE',
    title: 'body-care',
    alsoChosenAs: ['BODY-CARE', 'bodycare', 'UTI', 'uti'],
  },
  { code: 'general', name: 'general', cartName: 'GENERAL', title: 'general' },
];

/** The code of the category that the customer chose by name. An unknown name stays as it is. */
export const getCategory = (chosen = ''): string =>
  CATEGORIES.find(
    ({ name, cartName, alsoChosenAs }) => chosen === name || chosen === cartName || alsoChosenAs?.includes(chosen),
  )?.code ??
  (chosen || HAIR.code);

/** The names by code. */
export const categoryToAppointmentCategoryMapping: Readonly<Record<string, string>> = Object.fromEntries(
  CATEGORIES.map(({ code, name }) => [code, name]),
);

/** An unknown code stays as it is. */
export const getCategoryFromAppointmentCategory = (code = ''): string =>
  CATEGORIES.find((category) => category.code === code)?.name ?? code;

/** Of codes joined by commas. */
export const getFirstCategory = (text = ''): string => text.split(',', 1)[0]!.toLowerCase();

/** An unknown code, or none, stands for hair. */
const ofCode = (code?: string | null) => CATEGORIES.find((category) => category.code === code) ?? HAIR;

export const getActualCategory = (code?: string | null): string => ofCode(code).name;
export const getCategoryForCart = (code?: string | null): string => ofCode(code).cartName;
export const convertToCategory = (code?: string | null): string => ofCode(code).title;

/** Wider than the doctors' categories: nutrition, uti and body_care are no codes that the functions above know. */
export const CategoriesMapping = {
  SKIN: 'skin',
  HAIR: 'is_hc',
  PERFORMANCE: 'is_sh',
  WEIGHT: 'weight',
  BEARD: 'beard',
  NUTRITION: 'nutrition',
  UTI: 'uti',
  PCOS: 'pcos',
  GENERAL: 'general',
  BODYCARE: 'body_care',
} as const;
