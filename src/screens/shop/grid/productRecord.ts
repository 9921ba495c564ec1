import type { IGridProduct } from './shape';

/** What a card tells of its product when it is pressed. */
export function productRecordOf(entry: IGridProduct, source: string) {
  const { sku, urlKey = '', name = '', image = '', Rating = '', For = '', tags, types = {}, from = '' } = entry;
  const { category = '', subcategory = '', availableDays = '', isRx = false, isAdded = false } = entry;
  const { price = 0, discountedPrice, discountText = '', displayDiscountedPrice } = entry;
  return {
    sku,
    urlKey,
    name,
    title: name,
    image,
    Rating,
    tag: tags,
    concerns: For,
    types,
    category,
    subcategory,
    isRx,
    availableDays,
    pricing: { actualPrice: price, discountedPrice, discountText, displayDiscountedPrice },
    isAdded,
    source,
    from,
  };
}

export type IGridProductRecord = ReturnType<typeof productRecordOf>;
