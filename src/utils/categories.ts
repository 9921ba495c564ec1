/** By the category codes of the assessment forms. */
export const categoryToAppointmentCategoryMapping: Readonly<Record<string, string>> = {
  is_hc: 'hair',
  is_sh: 'performance',
  skin: 'skin',
  beard: 'beard',
  'body-care': 'body-care',
  pcos: 'pcos',
  weight: 'weight',
  general: 'general',
};

export const getCategoryFromAppointmentCategory = (code = ''): string =>
  Object.hasOwn(categoryToAppointmentCategoryMapping, code) ? categoryToAppointmentCategoryMapping[code]! : code;

/** Of codes joined by commas. */
export const getFirstCategory = (text = ''): string => text.split(',', 1)[0]!.toLowerCase();
