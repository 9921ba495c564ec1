import {
  address,
  amount,
  anyRecord,
  count,
  filledText,
  identifier,
  list,
  orElse,
  record,
  type Shaped,
} from '@/core/shape';

const hybridItem = record({
  id: identifier,
  image: address,
  title: filledText,
  text: filledText,
  /** How many columns it takes. */
  span: count,
  /** Width by height of its picture. */
  aspectRatio: orElse(amount, 1),
  action: filledText,
  actionData: anyRecord,
  analyticsData: anyRecord,
});
export type IHybridItem = Shaped<typeof hybridItem>;

export const hybridLayout = record({ columns: count, items: orElse(list(hybridItem), []) });
export type IHybridLayout = Shaped<typeof hybridLayout>;
