import { logError } from '@/core/errors/logError';
import { getPlatformName } from '@/platform/device';
import { cleverTap } from '@/platform/marketing/clevertap';
import { firebaseAnalytics } from '@/platform/marketing/firebase-analytics';

import { EVENT_MAP, FIRE_BASE_EVENTS } from '../events';
import type { IAnalyticsDataLayer, IAnalyticsSink } from '../hub/types';
import { at, firstFilled } from '../properties/commerce/readers';
import type { Properties, PropertyBuilder, PropertyBuilders } from '../properties/types';
import { context, orElse, properties } from '../properties/vocabulary';
import { copy, findBuilder } from './namedEvents';

const price = orElse(firstFilled(at('product.pricing.discountedPrice'), at('product.pricing.actualPrice')), 0);

const processAddToCart = properties({
  Category: at('product.category', ''),
  Product_ID: at('product.urlKey', ''),
  Product_Name: at('product.title', ''),
  Product_Price: price,
});

const processSeenProduct = properties({
  category: at('product.category', ''),
  productId: at('product.urlKey', ''),
  productName: at('product.title', ''),
  sellingPrice: price,
});

type SeenProduct = Parameters<typeof processSeenProduct>[0]['product'];

/** The page may hand in all that it knows, with the product inside. */
const processDataForPdpView: PropertyBuilder<{
  readonly product?: (SeenProduct & { readonly product?: SeenProduct }) | null;
}> = ({ product }, dataLayer) => processSeenProduct({ product: product?.product ?? product }, dataLayer);

interface IPayment {
  readonly paymentType?: string;
  readonly rechargeAmount?: number | string;
}

const cartTotal = orElse(context('cart.totalAmount'), 0);

const processPurchased = properties({
  currency: () => 'INR',
  // Who tops up the wallet doesn't pay for the cart.
  value: ({ paymentType, rechargeAmount }: IPayment, dataLayer) =>
    paymentType === 'WALLET' ? Number(rechargeAmount) : cartTotal({}, dataLayer),
});

/** Of the other events only the name counts. */
export const FIREBASE_BUILDERS = {
  ADD_TO_CART_CLICK: processAddToCart,
  CHECKOUT_CLICKED: copy,
  PRODUCT_PAGE_VIEWED: processDataForPdpView,
  PAY_CLICKED: processPurchased,
  JUSPAY_INITIATE: copy,
  JUSPAY_PAYMENT_INITIATE: copy,
  API_EXCEPTION_OCCURRED: copy,
  APP_OTP_VERIFIED: copy,
  APP_SIGN_UP_OTP_VERIFIED: copy,
} satisfies PropertyBuilders;

export const recordToFirebase = (eventName: string, parameters: Properties): void =>
  firebaseAnalytics.logEvent(eventName, { ...parameters, platform: getPlatformName() });

export function trackForFirebase(event: string, data: Properties, dataLayer: IAnalyticsDataLayer): void {
  const name = FIRE_BASE_EVENTS[event];
  if (!name || (event === EVENT_MAP.PRODUCT_PAGE_VIEWED && !data.product)) return;
  const parameters = findBuilder(FIREBASE_BUILDERS, event)?.(data, dataLayer);
  recordToFirebase(name, { ...parameters, isLoggedIn: dataLayer.user?.isLoggedIn ?? false });
}

/** Lets the reports of both services be joined. Called at start. */
export function setCommonPropertyForCleverTapAndFirebase(): void {
  const tellFirebase = (id: string) => firebaseAnalytics.setUserProperty('ct_userId', id);
  cleverTap.whenIdChanges(tellFirebase);
  cleverTap.getCleverTapID((error, id) => {
    if (id) tellFirebase(id);
    else logError(error, { context: 'setCommonPropertyForCleverTapAndFirebase' });
  });
}

interface IRemoteMessage {
  readonly category?: string;
  readonly from?: string;
  readonly threadId?: string;
  readonly messageType?: string;
  readonly data?: { readonly [field: string]: unknown } | null;
}

/** For the handlers of push messages. */
export function trackRemoteMessageToFirebase(
  eventName: string,
  message?: IRemoteMessage | null,
  isBackground = false,
): void {
  const { category, from, threadId, messageType, data } = message ?? {};
  recordToFirebase(eventName, {
    category,
    from,
    threadId,
    messageType,
    isBackground,
    dataCategory: data?.category,
    subCategory: data?.subCategory,
  });
}

export const firebaseSink: IAnalyticsSink = { track: trackForFirebase };
