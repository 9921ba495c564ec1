import { startCase, upperFirst } from 'es-toolkit';

/** "camelCaseToTitle" gives "Camel Case To Title". */
export const camelCaseToTitle = (text: string): string => upperFirst(text.replace(/[A-Z]/g, ' $&')).trim();

/** A product's category as customers read it: "body-care" gives "Body Care". */
export const categoryTitle = (category: string): string =>
  category.toLowerCase() === 'pcos' ? 'PCOS' : startCase(category);
