import { upperFirst } from 'es-toolkit';

/** "camelCaseToTitle" gives "Camel Case To Title". */
export const camelCaseToTitle = (text: string): string => upperFirst(text.replace(/[A-Z]/g, ' $&')).trim();
