import { partition, sumBy, uniq } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { cartRecord as cartShape } from '@/stores/cart/cartRecord';

import { type Brand, categoryName } from '../data/brands.ts';
import { fieldOf } from '../data/consulting/doctors.ts';
import { prescriptionOf } from '../data/consulting/prescriptions.ts';
import { MILESTONE } from '../data/offers.ts';
import type { Person } from '../data/people.ts';
import { TARA } from '../data/people.ts';
import type { Product } from '../data/products.ts';
import { productRecord } from '../productRecord.ts';
import { rupees } from '../rupees.ts';
import type { Catalogue, Quantities } from './basket.ts';
import { linesOf } from './basket.ts';
import type { Bill } from './bill.ts';
import { billOf } from './bill.ts';
import { billingSummary, priceRows } from './billingSummary.ts';
import { bottomBanner, walletCallout } from './callouts.ts';
import { kitSummary } from './kit.ts';
import { orderSummary } from './orderSummary.ts';
import { paymentInfoOf } from './paymentInfo.ts';
import { popularBeside, recommendedBeside } from './recommendations.ts';

export interface Cart {
  id: string;
  basket: Quantities;
  /** The SKUs in the basket that the customer has put together as a kit. */
  kit?: readonly string[];
  /** The code last tried, also one that takes nothing off. */
  coupon: string;
  /** How much of the wallet the customer wants to use. */
  walletPoints: number;
}

interface Surroundings {
  catalogue: Catalogue;
  gift: Product;
  brand: Brand;
  /** A guest's cart has none. */
  customer?: Person;
  /** Where the back end is reached. */
  origin: string;
}

/** What the cart of a treatment plan tells of a line. */
const partInPlan = ({ isRx, isDoctorAdvised, benefit, subcategory }: Product) => ({
  rxType: isRx || isDoctorAdvised ? 'Mandatory' : 'Essential',
  productFor: categoryName(subcategory),
  concern: benefit,
});

function couponStatus({ couponDiscount, couponRefusal }: Bill) {
  if (couponRefusal) return { type: 'warning', label: couponRefusal } as const;
  if (couponDiscount === 0) return { type: 'none', label: '' } as const;
  return { type: 'success', label: `You save ${rupees(couponDiscount)} with this coupon` } as const;
}

/** Nothing while the coupon in force saves as much: whoever changed it for this one would pay more. */
function milestoneTier({ subtotal, couponDiscount }: Bill, appliedCoupon: string) {
  const { code, amount, from } = MILESTONE;
  const gain = appliedCoupon === code ? amount : amount - couponDiscount;
  if (gain <= 0) return undefined;
  const saving = `<b>${rupees(gain)}</b>`;
  const [state, discountText] =
    subtotal < from
      ? ['LOCKED', `Add products worth <b>${rupees(from - subtotal)}</b> to save ${saving} more`]
      : appliedCoupon === code
        ? ['APPLIED', `You save ${saving} more`]
        : ['UNLOCKED', `You can save ${saving} more`];
  return {
    state,
    discountText,
    value: from,
    progress: Math.min(100, Math.floor((subtotal * 100) / from)),
    couponCodeData: {
      couponCode: code,
      title: `Save ${saving} more`,
      subtitle: `For products worth ${rupees(from)} and more`,
    },
  };
}

/** The cart as the app reads it. Every answer tells every field, because the app writes it over the cart it holds. */
export function cartRecord({ id, basket, kit, coupon, walletPoints }: Cart, surroundings: Surroundings) {
  const { catalogue, gift, brand, customer, origin } = surroundings;
  const lines = linesOf(basket, catalogue, kit);
  const products = lines.map(({ product }) => product);
  const needingDoctor = products.filter(({ isRx, isDoctorAdvised }) => isRx || isDoctorAdvised);

  const bill = billOf(lines, coupon, Math.min(walletPoints, customer?.walletPoints ?? 0));
  const { total, fromWallet, toPay, saved, hasGift } = bill;
  const status = couponStatus(bill);

  const show = (product: Product) => productRecord(product, origin);
  const showLine = (product: Product, quantity: number, freeProduct: boolean) => {
    const item = show(product);
    return {
      id: item.sku,
      quantity,
      freeProduct,
      item: { ...item, ...partInPlan(product), productURL: item.productUrl },
    };
  };
  const showLines = (some: typeof lines) => some.map(({ product, quantity }) => showLine(product, quantity, false));
  const [kitLines, otherLines] = partition(lines, ({ isInKit }) => isInKit);

  return {
    id,
    totalItems: sumBy(lines, ({ quantity }) => quantity),
    products: [...showLines(otherLines), ...(hasGift ? [showLine(gift, 1, true)] : [])],
    byokProducts: { ...kitSummary(kitLines, coupon), products: showLines(kitLines) },
    /* Before the wallet's part; `discountedPrice` is what is left to pay. */
    totalAmount: total,
    displayDiscountedPrice: total,
    discountedPrice: toPay,
    savedAmount: saved > 0 ? `You save ${rupees(saved)}` : '',
    discountText: status.type === 'success' ? status.label : '',
    pricing: priceRows(bill).map(({ label, value }) => ({ label, value })),
    billingSummary: billingSummary(bill, origin),
    product: products[0] ? { name: products[0].title, productImage: show(products[0]).image } : {},
    ...orderSummary(bill),
    appliedDiscount: {
      discount: {
        // A refused code that the cart keeps counts too; its status tells the two apart.
        coupon: { isApplied: coupon !== '', value: coupon },
        wallet: { isApplied: fromWallet > 0, value: fromWallet },
      },
      discountStatus: { coupon: status },
      // For apps with the old wallet.
      message: status,
    },
    walletCallout: walletCallout(customer, bill, origin),
    hasFreeGift: hasGift,
    freeGiftPrice: hasGift ? gift.actualPrice : 0,
    freeGiftTitle: hasGift ? gift.title : '',
    freeGiftImage: hasGift ? show(gift).image : '',
    rxStatus: {
      hasRx: products.some(({ isRx }) => isRx),
      hasPseudoRx: products.some(({ isDoctorAdvised }) => isDoctorAdvised),
      rxCategories: uniq(needingDoctor.map(({ category }) => fieldOf(category))),
    },
    checkoutInfo: {
      paymentInfo: paymentInfoOf(toPay),
      bottomBanner: bottomBanner(bill, gift.title, origin),
      milestoneTier: milestoneTier(bill, coupon),
    },
    milestoneProducts: popularBeside(products, catalogue).map(show),
    recommended: recommendedBeside(products, catalogue).map((group) => ({
      ...group,
      products: group.products.map(show),
    })),
    prescription: (needingDoctor.length > 0 && prescriptionOf(customer, [...catalogue.values()], origin)) || {},
    cartUi: brand === 'RV' || customer?.id === TARA.id ? 'A' : 'B',
  } satisfies Sent<typeof cartShape>;
}
