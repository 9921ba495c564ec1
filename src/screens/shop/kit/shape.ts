import { appAction } from '@/core/actions';
import {
  address,
  amount,
  color,
  count,
  filledList,
  flag,
  list,
  needed,
  number,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

import { asideBarStyles } from '../filters/AsideBar';
import { pillsStyles } from '../filters/Pills';
import { bannerData, gridProduct } from '../grid';

/** `value` is "all", or the name of a section. */
const subFilter = record({ value: text, label: text, icon: address, count });
const section = record({ name: text, products: orElse(list(gridProduct), []) });

const category = record({
  name: text,
  label: text,
  icon: address,
  subFilters: orElse(list(subFilter), []),
  sections: orElse(list(section), []),
});

const tier = record({
  /** Only a kit that is "UNLOCKED" may go to the cart. */
  status: text,
  /** With markup. */
  discountText: text,
  progressBarIcon: address,
});

const progressRing = record({
  value: number,
  maxValue: amount,
  initialValue: number,
  radius: amount,
  duration: count,
  activeStrokeColor: color,
  activeStrokeSecondaryColor: color,
  activeStrokeWidth: amount,
  inActiveStrokeColor: color,
  inActiveStrokeWidth: amount,
  inActiveStrokeOpacity: number,
  circleBackgroundColor: color,
});

/** One size of kit. */
const milestoneTab = record({
  id: text,
  title: text,
  subtitle: text,
  /** Entry k is a kit of k products, so a misfit keeps its place. */
  tiers: list(orElse(tier, {})),
  discountPercentage: number,
  boxIcon: address,
  goToCartCtaLabel: text,
  confettiAnimation: address,
  /** Milliseconds. */
  animationDuration: amount,
  progressBarProps: progressRing,
  /** In place of the usual way to the cart. */
  ctaAction: appAction,
  couponCode: text,
  emptyCart: flag,
  source: text,
});

export const kitPage = record({
  categories: needed(filledList(category)),
  milestoneTabs: needed(filledList(milestoneTab)),
  maxProductsAllowed: orElse(count, 3),
  itemsExceedingToastMessage: text,
  bannerImageProps: bannerData,
  widgetsProps: record({
    pillsPropsStyles: pillsStyles,
    asideBarPropsStyles: asideBarStyles,
    productPropsData: record({ addedCtaLabel: text, source: text }),
  }),
});

export const kitParams = record({ byokPageCategory: text, category: text, source: text });

/** Of the cart's `byokProducts`. */
export const cartKitLines = list(record({ item: needed(record({ urlKey: needed(text) })) }));

export type KitPage = Shaped<typeof kitPage>;
export type KitCategory = Shaped<typeof category>;
export type KitSubFilter = Shaped<typeof subFilter>;
export type KitSection = Shaped<typeof section>;
export type KitMilestoneTab = Shaped<typeof milestoneTab>;
export type KitTier = Shaped<typeof tier>;
export type KitParams = Shaped<typeof kitParams>;
export type CartKitLines = Shaped<typeof cartKitLines>;
