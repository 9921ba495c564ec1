import { uniqBy } from 'es-toolkit';

import {
  address,
  converted,
  count,
  filledList,
  filledText,
  flag,
  list,
  needed,
  number,
  openRecord,
  orElse,
  record,
  anyRecord,
  type Shaped,
  text,
} from '@/core/shape';

const product = openRecord({
  sku: orElse(text, ''),
  urlKey: text,
  title: text,
  image: address,
  category: text,
  isRx: flag,
  isVirtual: flag,
  pricing: openRecord({ actualPrice: number, discountedPrice: number, discountText: text }),
});
export type CartProduct = Shaped<typeof product>;

/** Unlike a line, which is paid for and must show, an offer is of no use without its SKU. */
export const offeredProduct = openRecord({ ...product.fields, sku: needed(filledText) });

export const cartLine = openRecord({
  id: text,
  quantity: orElse(count, 0),
  item: needed(product),
  /** A gift, whose quantity isn't the customer's to change. */
  freeProduct: flag,
  upSellData: anyRecord,
});
export type CartItem = Shaped<typeof cartLine>;

/** A kit that the customer has put together. Its lines aren't among the cart's `products`. */
export const kit = record({
  products: orElse(list(cartLine), []),
  title: text,
  removeCtaLabel: filledText,
  pricingSummary: record({
    title: filledText,
    discountText: text,
    actualAmountLabel: text,
    discountedAmountLabel: text,
  }),
});
export type ICartKit = Shaped<typeof kit>;

const group = openRecord({ title: orElse(text, ''), products: needed(filledList(offeredProduct)) });
export type IRecommendedGroup = Shaped<typeof group>;

/** The back end sends groups or bare products, which make a group without a title. */
export const recommendedGroups = converted(list(anyRecord), (entries): readonly IRecommendedGroup[] => {
  const groups = entries.flatMap((entry) => group(entry) ?? []);
  const products = entries.flatMap((entry) => (group(entry) ? [] : (offeredProduct(entry) ?? [])));
  return products.length > 0 ? [...groups, { title: '', products }] : groups;
});

/** For a page with one carousel. */
export const flattenRecommended = (groups: readonly IRecommendedGroup[]): readonly CartProduct[] =>
  uniqBy(
    groups.flatMap(({ products }) => products),
    ({ sku }) => sku,
  );
