/*
 * Sets up the shop's pages on the site it is given, in the listed order; a page outside the list
 * isn't served.
 */
import type { Feature } from '../site.ts';
import { kitPage } from './shop/kitPage.ts';
import { pdpConfig } from './shop/pdpConfig.ts';
import { search } from './shop/search.ts';
import { tabsPage } from './shop/tabsPage.ts';
import { widgetizedPage } from './shop/widgetizedPage.ts';

const PAGES: readonly Feature[] = [tabsPage, search, widgetizedPage, kitPage, pdpConfig];

export const shop: Feature = (site) => PAGES.forEach((serve) => serve(site));
