import { converted, text } from '@/core/shape';

import { leadsIntoApp } from './prefixes';

/** The address of a page of the brand's own. What else a link names would show as if it were one. */
export const ownPage = converted(text, (url) => (leadsIntoApp(url) ? url : undefined));
