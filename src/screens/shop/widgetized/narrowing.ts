import { omit } from 'es-toolkit';

import type { IFilterOption, IShopCategory, IShopFilter, IShopWidget } from './shape';

/** The values in force, by their filter's key. They outlast a change of category. */
export type IAppliedFilters = Readonly<Record<string, readonly string[]>>;

export interface IFilterChange {
  /** The tags that give way. */
  removeTagKeys?: readonly string[];
}

/** `values` holds the filter's new values under its key, or nothing to take it off. */
export function applyFilter(
  applied: IAppliedFilters,
  filterName: string,
  values: IAppliedFilters,
  { removeTagKeys = [] }: IFilterChange,
): IAppliedFilters {
  return { ...omit(applied, [filterName, ...removeTagKeys]), ...values };
}

/** Another category may have other options under the same key. What its pill can't show doesn't count. */
export const optionsInForce = ({ key, options }: IShopFilter, applied: IAppliedFilters): readonly IFilterOption[] =>
  options.filter(({ value }) => applied[key]?.includes(value));

export const pillOptionsOf = (filters: readonly IShopFilter[], applied: IAppliedFilters) =>
  filters.map((filter) => {
    const selectedOptions = optionsInForce(filter, applied);
    const hasSheet = filter.type !== 'tag';
    return {
      ...filter,
      selectedOptions,
      isMultiple: filter.type === 'multiple',
      showChevron: hasSheet,
      count: hasSheet ? selectedOptions.length : 0,
      isSelected: selectedOptions.length > 0,
    };
  });

const isGrid = (widget: IShopWidget) => widget.type === 'CATEGORY_PRODUCT_CARD_GRID';

export const hasEmptyGrid = (widgets: readonly IShopWidget[]): boolean =>
  widgets.filter(isGrid).some(({ widgetData }) => !widgetData?.products?.length);

/** A product stays when its tags hold a value of each of the lists. */
function narrow(widgets: readonly IShopWidget[], demands: readonly (readonly string[])[]): readonly IShopWidget[] {
  if (demands.length === 0) return widgets;
  return widgets.map((widget) => {
    if (!isGrid(widget)) return widget;
    const products = widget.widgetData?.products?.filter(({ tags = [] }) =>
      demands.every((values) => values.some((value) => tags.includes(value))),
    );
    return { ...widget, widgetData: { ...widget.widgetData, products } };
  });
}

export function widgetsToShow(
  { widgets, subcategories, filters }: IShopCategory,
  subcategoryKey: string,
  applied: IAppliedFilters,
): readonly IShopWidget[] {
  if (subcategories) return narrow(widgets.filter(isGrid), subcategoryKey ? [[subcategoryKey]] : []);
  const demands = filters.map((filter) => optionsInForce(filter, applied).map(({ value }) => value));
  return narrow(
    widgets,
    demands.filter((values) => values.length > 0),
  );
}
