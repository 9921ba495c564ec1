/*
 * Serves the wording, pictures and switches that the product pages have in common. The answer
 * depends on nothing but the brand and the origin of the request: the brand gives the wallet its
 * name and picks the loader's animation, and the origin completes the addresses of the pictures.
 * Whatever differs between products is left as a mark in the text.
 */
import type { Sent } from '@/core/shape';
import type { pdpConfig as shape } from '@/stores/app-utilities/pdpConfig';

import { ok } from '../../answers.ts';
import type { Brand } from '../../data/brands.ts';
import { BRANDS } from '../../data/brands.ts';
import type { Feature } from '../../site.ts';

/**
 * The marks ++availableDays++ and #{PRODUCT_PRICE} go out exactly as written. They must not become
 * template expressions here, where no product is known to fill them from.
 */
function configOf(brand: Brand, origin: string) {
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  // Named once, so that the three wallet texts of the payment summary carry the same name.
  const wallet = `${BRANDS[brand].name} Wallet`;
  return {
    outOfStockProduct: {
      outOfStockLabel: 'Out of stock',
      outOfStockCtaLabel: 'Notify Me',
      outOfStockToastMessage: 'Thank you for your request. We will notify you as soon as the product is back in stock',
      outOfStockDeliveryToastText: 'Product is out of stock and will be back in ++availableDays++ days',
    },
    enableOneClickCheckout: true,
    buyNowBottomSheetData: { heading: 'Order Summary', cartIcon: icon('basket') },
    buyNowAppointmentCardData: {
      productTypeImage: icon('test'),
      productSubtitle: 'Sold on prescription',
      appointmentTitle: 'Free doctor consultation',
      appointmentSubtitle: 'A doctor will call you',
      scheduledAppointmentSubtitle: 'A doctor will call you <b>right after your order</b>',
      editAppointmentImage: icon('edit'),
    },
    buyNowFreeGift: { title: 'A free gift worth ₹#{PRODUCT_PRICE} is yours', freeImage: icon('gift') },
    buyNowPaymentSummary: {
      toPayText: 'To Pay :',
      walletUsedText: `used from ${wallet}`,
      totalWalletUsedText: `Your ${wallet} covers the whole order`,
      saveText: 'Saved',
      saveSubtext: 'on your order',
      walletSaveText: `back in your ${wallet}`,
      saveIcon: `${origin}/lottie-files/arrived.json`,
    },
    buyNowWalletData: {
      walletIcon: icon('wallet'),
      walletTitle: 'Wallet',
      buttonText: 'Place Order',
      paymentSubTitle: 'Safe and secure',
    },
    loaderData: {
      source: `${origin}/lottie-files/${brand.toLowerCase()}-global-loader.json`,
      message: 'Please wait while we fetch your order summary',
    },
  } satisfies Sent<typeof shape>;
}

/** What is the same on every product's page. */
export const pdpConfig: Feature = ({ api, brand }) => {
  // The origin is taken from the request, so pictures come from the host that was asked.
  api.get('/page/pdp-config', (c) => ok(c, configOf(brand, new URL(c.req.url).origin)));
};
