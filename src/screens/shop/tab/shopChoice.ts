import { anyRecord, filledText, orElse, record, text } from '@/core/shape';

/** What the customer has narrowed the shop to. */
export interface IShopChoice {
  /** The concern; empty for all products. */
  category: string;
  /** Ids of the first-level sub-concerns. */
  subCategory: readonly string[];
  subCategoryTwo: readonly string[];
}

export const shopParams = record({
  shopUi: orElse(text, 'A'),
  category: orElse(text, ''),
  subCategory: orElse(text, ''),
  subCategoryTwo: orElse(text, ''),
  analyticsData: anyRecord,
  /** The tab that the customer has pressed, until a link leads here. */
  tab: filledText,
});

export const readShopParams = (params: object | undefined) => shopParams({ ...params })!;

function decoded(ids: string): string {
  try {
    return decodeURI(ids);
  } catch {
    // A link may hold a stray percent sign.
    return ids;
  }
}

const splitIds = (ids: string) => (ids ? decoded(ids).split(',') : []);

export function readChoice(params: object | undefined): IShopChoice {
  const { category, subCategory, subCategoryTwo } = readShopParams(params);
  return { category, subCategory: splitIds(subCategory), subCategoryTwo: splitIds(subCategoryTwo) };
}

/** Equal for equal choices. */
export const keyOfChoice = ({ category, subCategory, subCategoryTwo }: IShopChoice): string =>
  JSON.stringify([category, subCategory, subCategoryTwo]);
