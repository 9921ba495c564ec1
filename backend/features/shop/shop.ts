/*
 * Adds the routes of each shop page to one site, in the order of the list, where a new page must
 * be entered.
 */
import type { Feature } from '../../site.ts';
import { kitPage } from './kitPage.ts';
import { pdpConfig } from './pdpConfig.ts';
import { search } from './search.ts';
import { tabsPage } from './tabsPage.ts';
import { widgetizedPage } from './widgetizedPage.ts';

const PAGES: readonly Feature[] = [tabsPage, search, widgetizedPage, kitPage, pdpConfig];

export const shop: Feature = (site) => PAGES.forEach((serve) => serve(site));
