import { kebabCase, sumBy } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { treatmentRecommendations } from '@/screens/report/report-widgets/shapes';

import { billOf } from '../../cart/bill.ts';
import { productRecord } from '../../productRecord.ts';
import { rupees } from '../../rupees.ts';
import { type Brand, categoryName } from '../brands.ts';
import { type Product, PRODUCTS } from '../products.ts';
import type { Findings } from './findings.ts';

/** What can be sent today, without a prescription; what fits the concern comes first. */
export function remediesFor(brand: Brand, category: string, concern: string): Product[] {
  const fits = ({ subcategory }: Product) => Number(subcategory === kebabCase(concern));
  return PRODUCTS[brand]
    .filter((it) => it.category === category && it.stock > 10 && !it.isRx && !it.isDiscontinued)
    .filter(({ family, urlKey }) => family === urlKey)
    .toSorted((a, b) => fits(b) - fits(a));
}

/** The category's kit and one more product; without a kit, three products. */
export function planFor(brand: Brand, { category, concern }: Findings): Product[] {
  const remedies = remediesFor(brand, category, concern);
  const kit = remedies.find(({ contents }) => contents.length > 0);
  const singles = remedies.filter(({ sku, contents }) => contents.length === 0 && !kit?.contents.includes(sku));
  return kit ? [kit, ...singles.slice(0, 1)] : singles.slice(0, 3);
}

const totalOf = (products: readonly Product[]) => billOf(products.map((product) => ({ product, quantity: 1 }))).total;

export interface PlanOffer {
  brand: Brand;
  origin: string;
  /** The discount is claimed by a button, and lapses when the customer looks elsewhere. */
  isByButton?: boolean;
}

export function recommendations(plan: readonly Product[], { category }: Findings, offer: PlanOffer) {
  const { brand, origin, isByButton = false } = offer;
  const contentsOf = ({ contents }: Product) => PRODUCTS[brand].filter(({ sku }) => contents.includes(sku));
  const oneByOne = (product: Product) => (product.contents.length > 0 ? contentsOf(product) : [product]);
  const [before, after] = [totalOf(plan.flatMap(oneByOne)), totalOf(plan)];
  const saving = before - after;
  const label = { line1: 'Total', line2: 'With taxes and delivery' };

  function row(product: Product) {
    const isKit = product.contents.length > 0;
    return {
      productId: product.sku,
      urlKey: product.urlKey,
      image: [productRecord(product, origin).image],
      name: product.title,
      info: isKit
        ? { prefix: 'Holds', label: product.size }
        : { prefix: 'For', label: categoryName(product.subcategory) },
      price: isKit ? sumBy(contentsOf(product), (it) => it.discountedPrice) : product.actualPrice,
      discountedPrice: product.discountedPrice,
    };
  }

  const appNavigationData = {
    path: 'FormCart',
    products: Object.fromEntries(plan.map(({ urlKey }) => [urlKey, 1])),
    analyticsData: { category },
  };
  return {
    title: 'Your treatment plan',
    badge: { label: 'Chosen by our doctors', labelColor: '#0B5A3C', backgroundColor: '#D3F2E4' },
    recommendationGroups: plan.map((product) => ({
      groupId: product.sku,
      kitProduct: row(product),
      breakdownProducts: contentsOf(product).map(row),
    })),
    pricingBeforeDiscount: { label, amount: rupees(before) },
    pricingAfterDiscount: {
      label,
      amount: rupees(after),
      ...(saving > 0 && { discountLabel: `Save ${rupees(saving)}`, strikeOffPrice: rupees(before) }),
    },
    resetDataOnBlur: isByButton,
    stickyFooterData: {
      enableKitting: saving > 0,
      kitDiscountData: {
        nudge: `Take the products as a kit and save ${rupees(saving)}`,
        swipeButtonData: {
          label: 'Swipe to claim discount',
          useStaticButton: isByButton,
          staticButtonLabel: 'Claim discount',
        },
      },
      primaryAction: {
        nudge: 'You can still change your plan in the next step',
        primaryCta: { label: 'Get my plan', action: 'APP_NAV', data: { appNavigationData } },
      },
    },
  } satisfies Sent<typeof treatmentRecommendations>;
}
