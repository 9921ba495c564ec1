import { useEffect, useMemo, useState } from 'react';

import { imageUrl } from '@/config/origins';
import { whenCustomerLeaves } from '@/session/customer';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import type { IAsideBarItem } from '../filters/AsideBar';
import { applyFilter, type IAppliedFilters, type IFilterChange, widgetsToShow } from './narrowing';
import { enterCategory, enterSubcategory, findPlace, leaveSubcategories, placeAt } from './place';
import type { IShopCategory, IShopPage, IShopParams } from './shape';

const ALL = 'all';
const BACK_KEY = 'back-button';
const NO_CATEGORIES: readonly IShopCategory[] = [];

/** A category has a name; a subcategory and the way back have a key. */
interface IBarEntry extends IAsideBarItem {
  name?: string;
  key?: string;
}

/** What the customer has chosen in the shop, and what the page shows for it. No choice sends a request. */
export function useShop({ pageData }: { pageData: { data?: IShopPage; routeParams: IShopParams } }) {
  const { categories = NO_CATEGORIES, subcategoryBackButton, productNotFoundData } = pageData.data ?? {};
  const { category: askedCategory = ALL, subcategory: askedSubcategory = '' } = pageData.routeParams;
  const asked = { category: askedCategory, subcategory: askedSubcategory };
  const [place, setPlace] = useState(() => placeAt(asked));
  const [selectedFilters, setSelectedFiltersState] = useState<IAppliedFilters>({});

  // The screen empties the route's choice once it has been made.
  const [lastAsked, setLastAsked] = useState(asked);
  if (lastAsked.category !== asked.category || lastAsked.subcategory !== asked.subcategory) {
    setLastAsked(asked);
    if (asked.category) setPlace(placeAt(asked));
  }

  // What troubles one customer is nothing for the next one to see.
  useEffect(
    () =>
      whenCustomerLeaves(() => {
        setPlace(placeAt({ category: ALL, subcategory: '' }));
        setSelectedFiltersState({});
      }),
    [],
  );

  const { userSelections } = place;
  const { category, subcategories, subcategory } = findPlace(categories, place);
  const subcategoryKey = subcategory?.key ?? '';

  // A new list sends the bar, or the column, back to its start.
  const leftPaneCategories = useMemo((): readonly IBarEntry[] => {
    const back = { key: BACK_KEY, label: 'View All', icon: imageUrl('back-arrow'), ...subcategoryBackButton };
    return subcategories ? [back, ...subcategories] : categories;
  }, [categories, subcategories, subcategoryBackButton]);
  const finalWidgetsToRender = useMemo(
    () => (category ? widgetsToShow(category, subcategoryKey, selectedFilters) : []),
    [category, subcategoryKey, selectedFilters],
  );

  function reportTap(properties: object) {
    analytics.trigger(EVENT_MAP.CTA_CLICKED, {
      ...userSelections,
      filters: JSON.stringify(selectedFilters),
      ...properties,
    });
  }

  function onCategoryClick(tapped?: IShopCategory) {
    if (!tapped || (tapped === category && !tapped.subcategories)) return;
    reportTap({
      source: 'shop category',
      label: tapped.label,
      category: tapped.name,
      subcategories: category?.subcategories?.[0],
    });
    setPlace(enterCategory(place, tapped));
  }

  function onSubcategoryClick({ key = '', label }: IBarEntry) {
    if (key === subcategoryKey) return;
    reportTap({ source: 'shop subcategory', label, subcategory: key });
    setPlace(key === BACK_KEY ? leaveSubcategories(place) : enterSubcategory(place, key));
  }

  const handleOnClick = (entry: IBarEntry, position: number) =>
    subcategories ? onSubcategoryClick(entry) : onCategoryClick(categories[position]);

  function onFilterApply(filterName: string, values: IAppliedFilters, change: IFilterChange = {}) {
    setSelectedFiltersState((applied) => applyFilter(applied, filterName, values, change));
    const optionsSelected = values[filterName];
    if (!optionsSelected?.length) return;
    analytics.trigger(EVENT_MAP.SHOP_CONCERN_APPLIED, {
      filterName,
      optionsSelected,
      source: 'shop filter',
      ...userSelections,
    });
  }

  const selectedCategoryFilters = category?.filters ?? [];
  const state = {
    showFilters: selectedCategoryFilters.length > 0 && !category?.subcategories,
    selectedCategoryFilters,
    /** One tag at most is in force, in whichever category it was tapped. */
    tagKeys: categories.flatMap(({ filters }) => filters.filter(({ type }) => type === 'tag').map(({ key }) => key)),
    leftPaneCategories,
    compareKey: subcategories ? ('key' as const) : ('name' as const),
    selectedItemKey: subcategories ? subcategoryKey : category?.name,
    finalWidgetsToRender,
    productNotFoundData,
    selectedFilters,
    userSelections,
  };
  return [state, { onFilterApply, handleOnClick, setSelectedFiltersState }] as const;
}
