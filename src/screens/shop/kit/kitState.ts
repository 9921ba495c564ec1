import { uniqBy } from 'es-toolkit';

import type { IGridProduct, IGridProductRecord } from '../grid';
import type { CartKitLines, KitCategory, KitMilestoneTab, KitSection, KitSubFilter } from './shape';

/** As its card handed it in, or as the page has it when it came from the cart. */
export type KitProduct = IGridProductRecord | IGridProduct;

export interface KitState {
  selectedCategory?: KitCategory;
  selectedSubFilter?: KitSubFilter;
  /** The place of the selected tab. */
  selectedTier: number;
  selectedProducts: readonly KitProduct[];
}

type KitAction =
  | { type: 'UPDATE_CATEGORY'; payload: { category: KitCategory } }
  | { type: 'UPDATE_SUB_FILTER'; payload: { subFilter?: KitSubFilter } }
  | { type: 'UPDATE_SELECTED_TIER'; payload: { mileStoneTab: number } }
  | { type: 'UPDATE_SELECTED_PRODUCTS' | 'REMOVE_ADDED_PRODUCT'; payload: { product: KitProduct } }
  | { type: 'HYDRATE_SELECTED_PRODUCTS'; payload: { products: readonly KitProduct[] } }
  | { type: 'HYDRATE_INITIAL_VALUES'; payload: Partial<KitState> };

interface IStart {
  categories?: readonly KitCategory[];
  categoryName?: string;
}

export function initializeDefaultValues({ categories = [], categoryName }: IStart): KitState {
  const selectedCategory = categories.find(({ name }) => name === categoryName) ?? categories[0];
  return {
    selectedCategory,
    selectedSubFilter: selectedCategory?.subFilters[0],
    selectedTier: 0,
    selectedProducts: [],
  };
}

export function buildYourOwnKitReducer(state: KitState, { type, payload }: KitAction): KitState {
  switch (type) {
    case 'UPDATE_CATEGORY':
      return { ...state, selectedCategory: payload.category };
    case 'UPDATE_SUB_FILTER':
      return { ...state, selectedSubFilter: payload.subFilter };
    case 'UPDATE_SELECTED_TIER':
      return { ...state, selectedTier: payload.mileStoneTab };
    case 'UPDATE_SELECTED_PRODUCTS':
      return { ...state, selectedProducts: [...state.selectedProducts, payload.product] };
    case 'REMOVE_ADDED_PRODUCT':
      return { ...state, selectedProducts: state.selectedProducts.filter(({ sku }) => sku !== payload.product.sku) };
    case 'HYDRATE_SELECTED_PRODUCTS':
      return { ...state, selectedProducts: payload.products };
    case 'HYDRATE_INITIAL_VALUES':
      return { ...state, ...payload };
    default:
      return state;
  }
}

/** The page's products that the cart holds as a kit, in the page's order. */
export function mapKitProductsForHydration(lines: CartKitLines, categories: readonly KitCategory[]): IGridProduct[] {
  const inCart = new Set<string | undefined>(lines.map(({ item }) => item.urlKey));
  const products = categories.flatMap(({ sections }) => sections).flatMap((section) => section.products);
  return uniqBy(
    products.filter(({ urlKey }) => inCart.has(urlKey)),
    ({ urlKey }) => urlKey,
  );
}

/** Nothing when the category has no such section. */
export function findSections(category?: KitCategory, subFilter?: KitSubFilter): readonly KitSection[] | undefined {
  if (subFilter?.value === 'all') return category?.sections;
  const section = subFilter && category?.sections.find(({ name }) => name === subFilter.value);
  return section && [section];
}

export function productsToShow(
  sections: readonly KitSection[],
  selected: readonly KitProduct[],
  addedCtaLabel?: string,
) {
  return sections
    .flatMap(({ products }) => products)
    .map((product) => ({
      ...product,
      addedCtaLabel,
      isAdded: selected.some(({ sku }) => sku === product.sku),
    }));
}

/** How many products fill the tab; -1 for one without tiers. */
export const sizeOf = (tab?: KitMilestoneTab): number => (tab?.tiers?.length ?? 0) - 1;

/** The place of a later tab that is made for a kit which has outgrown the selected one. */
export function findLargerTab(
  tabs: readonly KitMilestoneTab[],
  selectedTier: number,
  kitSize: number,
): number | undefined {
  const size = sizeOf(tabs[selectedTier]);
  if (size < 0 || kitSize <= size) return undefined;
  const place = tabs.findIndex((tab, at) => at > selectedTier && sizeOf(tab) === kitSize);
  return place === -1 ? undefined : place;
}
