import { API_URL } from '@/config/apiUrl';
import { postResource } from '@/core/http';
import { filledList, filledText, needed, openRecord, orElse, record, type Shaped, text } from '@/core/shape';
import { widgetsPage } from '@/widgets/pageShapes';

import type { IShopChoice } from './shopChoice';

export const ALL_PRODUCTS_TAB = 'all-products';

const widgets = orElse(widgetsPage.fields.widgets, []);
const widgetsData = orElse(widgetsPage.fields.widgetData, {});

const tabPage = record({ widgets, widgetsData });
export type ITabPage = Shaped<typeof tabPage>;
export const EMPTY_PAGE: ITabPage = { widgets: [], widgetsData: {} };

const shopTab = record({ id: needed(filledText), title: orElse(text, ''), pageData: orElse(tabPage, EMPTY_PAGE) });
export type IShopTab = Shaped<typeof shopTab>;

export const shopPage = record({
  tabs: needed(filledList(shopTab)),
  /** Stand in front of those of the all-products tab. */
  commonWidgets: widgets,
  commonWidgetsData: widgetsData,
  /** For the widgets of every tab. */
  page: orElse(openRecord({ pageName: orElse(filledText, 'Shop') }), { pageName: 'Shop' }),
});
export type IShopPage = Shaped<typeof shopPage>;

export async function fetchShopPage(choice: IShopChoice, fullPage: boolean): Promise<IShopPage> {
  const tags = [choice.subCategory, choice.subCategoryTwo];
  const body = { fullPage, category: choice.category, ...(tags.flat().length > 0 && { tags }) };
  const { isError, message, data } = await postResource(API_URL.SHOP_PAGE_DATA_WITH_CATEGORIES, body);
  if (isError) throw new Error(message);
  const page = shopPage(data);
  if (!page) throw new Error('The shop page has no tabs.');
  return page;
}
