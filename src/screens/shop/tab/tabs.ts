import type { IWidgetNode } from '@/widgets/types';

import { ALL_PRODUCTS_TAB, EMPTY_PAGE, type IShopPage, type IShopTab, type ITabPage } from './shopPage';
import type { ILazyPage } from './useLazyData';

interface ITabSources {
  tabs?: readonly IShopTab[];
  lazyTabData: ILazyPage['tabs'];
  isLazyDataFetched: boolean;
}

/** Turns the lazy widgets into what the lazy answer says of them. Those that it doesn't name are dropped. */
export function mergeTabData({ tabs, lazyTabData, isLazyDataFetched }: ITabSources): readonly IShopTab[] | undefined {
  if (!tabs?.length) return undefined;
  if (!isLazyDataFetched) return tabs;
  return tabs.map((tab) => {
    const lazy = lazyTabData?.[tab.id];
    const complete = (node: IWidgetNode): IWidgetNode[] => {
      if (!node.isLazyLoad) return [node];
      const found = lazy?.widgets?.[node.id ?? ''];
      return found ? [{ ...node, ...found, isLazyLoad: false, supportGenericLazyLoadLoader: true }] : [];
    };
    const { widgets, widgetsData } = tab.pageData;
    return {
      ...tab,
      pageData: { widgets: widgets.flatMap(complete), widgetsData: { ...widgetsData, ...lazy?.widgetsData } },
    };
  });
}

/**
 * The tab that the customer pressed; else a concern shows among all products. A pressed one that the shop no longer has
 * would say that there are no products.
 */
export function idOfShownTab(tabs: readonly IShopTab[], pressedId: string | undefined, category: string) {
  if (tabs.some(({ id }) => id === pressedId)) return pressedId;
  return category ? ALL_PRODUCTS_TAB : tabs[0]?.id;
}

export function pageOfTab(
  { tabs, commonWidgets, commonWidgetsData }: Omit<IShopPage, 'page'>,
  tabId: string | undefined,
): ITabPage {
  const own = tabs.find(({ id }) => id === tabId)?.pageData ?? EMPTY_PAGE;
  if (tabId !== ALL_PRODUCTS_TAB || isEmptyPage(own)) return own;
  return { widgets: [...commonWidgets, ...own.widgets], widgetsData: { ...commonWidgetsData, ...own.widgetsData } };
}

const isEmptyPage = ({ widgets, widgetsData }: ITabPage): boolean =>
  widgets.length === 0 && Object.keys(widgetsData).length === 0;
