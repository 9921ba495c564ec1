import { sumBy, uniq } from 'es-toolkit';

import { GIFT_FROM, MILESTONE } from '../data/offers.ts';
import type { Product } from '../data/products.ts';
import { productRecord } from '../productRecord.ts';
import { rupees } from '../rupees.ts';
import type { Catalogue, Quantities } from './basket.ts';
import { linesOf } from './basket.ts';
import type { Bill } from './bill.ts';
import { billOf } from './bill.ts';

export interface Cart {
  id: string;
  basket: Quantities;
  /** The code last tried, also one that takes nothing off. */
  coupon: string;
  /** How much of the wallet the customer wants to use. */
  walletPoints: number;
}

interface Surroundings {
  catalogue: Catalogue;
  gift: Product;
  /** What the customer's wallet holds. */
  balance: number;
  /** Where the back end is reached. */
  origin: string;
}

/** The fields of the doctors that are called otherwise than the shop's category. */
const DOCTORS: Readonly<Record<string, string>> = {
  hair: 'is_hc',
  performance: 'is_sh',
  nutrition: 'weight',
  'intimate-care': 'body-care',
};

function priceRows({ listPrice, subtotal, couponDiscount, shipping, fromWallet, toPay }: Bill) {
  const savings = [
    { label: 'Product Discount', amount: listPrice - subtotal },
    { label: 'Coupon Discount', amount: couponDiscount },
    { label: 'Wallet', amount: fromWallet },
  ];
  return [
    { label: 'Item Total', value: rupees(listPrice) },
    { label: 'Shipping Charges', value: rupees(shipping) },
    ...savings
      .filter(({ amount }) => amount > 0)
      .map(({ label, amount }) => ({ label, value: rupees(-amount), valueColor: '#1B7F4B' })),
    { label: 'To Pay', value: rupees(toPay), isBoldText: true },
  ];
}

function couponStatus({ couponDiscount, couponRefusal }: Bill) {
  if (couponRefusal) return { type: 'warning', label: couponRefusal };
  if (couponDiscount === 0) return { type: 'none', label: '' };
  return { type: 'success', label: `You save ${rupees(couponDiscount)} with this coupon` };
}

function milestoneTier({ subtotal }: Bill, appliedCoupon: string) {
  const { code, amount, from } = MILESTONE;
  const saving = `<b>${rupees(amount)}</b>`;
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

/** What others buy of the same categories. */
function popularBeside(inCart: readonly Product[], catalogue: Catalogue): Product[] {
  const categories = new Set(inCart.map(({ category }) => category));
  const families = new Set(inCart.map(({ family }) => family));
  return [...catalogue.values()]
    .filter((it) => categories.has(it.category) && !families.has(it.family))
    .filter(({ stock, isRx, isDiscontinued }) => stock > 0 && !isRx && !isDiscontinued)
    .toSorted((a, b) => b.reviews - a.reviews)
    .slice(0, 6);
}

/** The cart as the app reads it. Every answer tells every field, because the app writes it over the cart it holds. */
export function cartRecord({ id, basket, coupon, walletPoints }: Cart, surroundings: Surroundings) {
  const { catalogue, gift, balance, origin } = surroundings;
  const lines = linesOf(basket, catalogue);
  const products = lines.map(({ product }) => product);
  const needingDoctor = products.filter(({ isRx, isDoctorAdvised }) => isRx || isDoctorAdvised);

  const bill = billOf(lines, coupon, Math.min(walletPoints, balance));
  const { subtotal, couponDiscount, shipping, total, fromWallet, toPay, saved, hasGift } = bill;
  const status = couponStatus(bill);
  const rows = priceRows(bill);

  const show = (product: Product) => productRecord(product, origin);
  const showLine = (product: Product, quantity: number, freeProduct: boolean) => {
    const item = show(product);
    return { id: item.sku, quantity, freeProduct, item: { ...item, productURL: item.productUrl } };
  };

  return {
    id,
    totalItems: sumBy(lines, ({ quantity }) => quantity),
    products: [
      ...lines.map(({ product, quantity }) => showLine(product, quantity, false)),
      ...(hasGift ? [showLine(gift, 1, true)] : []),
    ],
    /* Before the wallet's part; `discountedPrice` is what is left to pay. */
    totalAmount: total,
    displayDiscountedPrice: total,
    discountedPrice: toPay,
    savedAmount: saved > 0 ? `You save ${rupees(saved)}` : '',
    discountText: status.type === 'success' ? status.label : '',
    pricing: rows.map(({ label, value }) => ({ label, value })),
    billingSummary: {
      title: 'Price Details',
      lineItems: rows,
      analyticsInfo: { subtotal, discountAmount: saved, shippingAmount: shipping },
    },
    appliedDiscount: {
      discount: {
        coupon: { isApplied: couponDiscount > 0, value: coupon },
        wallet: { isApplied: fromWallet > 0, value: fromWallet },
      },
      discountStatus: { coupon: status },
    },
    walletCallout: {
      display: balance > 0,
      balance,
      title: `Use ${rupees(balance)} of your wallet`,
      subtitle: fromWallet > 0 ? `${rupees(fromWallet)} used for this order` : '',
      toastMessage: 'One moment, your cart is changing.',
    },
    hasFreeGift: hasGift,
    freeGiftPrice: hasGift ? gift.actualPrice : 0,
    freeGiftTitle: hasGift ? gift.title : '',
    freeGiftImage: hasGift ? show(gift).image : '',
    rxStatus: {
      hasRx: products.some(({ isRx }) => isRx),
      hasPseudoRx: products.some(({ isDoctorAdvised }) => isDoctorAdvised),
      rxCategories: uniq(needingDoctor.map(({ category }) => DOCTORS[category] ?? category)),
    },
    checkoutInfo: {
      paymentInfo: { CART_AND_NET_BANKING: { totalAmount: toPay, paymentText: 'To Pay' } },
      bottomBanner: hasGift
        ? []
        : [{ id: 'gift', img: show(gift).image, text: `Free ${gift.title} from <b>${rupees(GIFT_FROM)}</b> on` }],
      milestoneTier: milestoneTier(bill, coupon),
    },
    milestoneProducts: popularBeside(products, catalogue).map(show),
  };
}
