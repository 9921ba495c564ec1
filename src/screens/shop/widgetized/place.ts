import type { IShopCategory } from './shape';

interface ISelection {
  /** A category's name and a subcategory's key. */
  category: string;
  subcategory: string;
}

/** Where in the shop the customer is. By names, which mean the same in a page that has been loaded anew. */
export interface IPlace extends ISelection {
  /** What events tell of it. */
  userSelections: ISelection;
  /** The last category without subcategories that was tapped: "View All" leads back to it. */
  remembered?: string;
  /** The bar shows the categories, although the shown one may have subcategories. */
  hasLeftSubcategories?: boolean;
}

export const placeAt = (selection: ISelection): IPlace => ({ ...selection, userSelections: selection });

export const enterCategory = (place: IPlace, { name, subcategories }: IShopCategory): IPlace => ({
  category: name,
  subcategory: '',
  userSelections: { ...place.userSelections, category: name },
  remembered: subcategories ? place.remembered : name,
});

export const enterSubcategory = (place: IPlace, subcategory: string): IPlace => ({
  ...place,
  subcategory,
  userSelections: { ...place.userSelections, subcategory },
});

export const leaveSubcategories = ({ remembered, userSelections }: IPlace): IPlace => ({
  category: remembered ?? '',
  subcategory: '',
  userSelections: { category: remembered ?? userSelections.category, subcategory: '' },
  remembered,
  hasLeftSubcategories: true,
});

/** What matches nothing stands for the first. There is a subcategory only while the bar shows them. */
export function findPlace(categories: readonly IShopCategory[], place: IPlace) {
  const category = categories.find(({ name }) => name === place.category) ?? categories[0];
  const subcategories = place.hasLeftSubcategories ? undefined : category?.subcategories;
  const subcategory = subcategories?.find(({ key }) => key === place.subcategory) ?? subcategories?.[0];
  return { category, subcategories, subcategory };
}
