import { address, flag, openRecord, record, type Shaped, text } from '@/core/shape';

/** What is the same on every product's page. Open, since that page hands all of it to its widgets. */
export const pdpConfig = openRecord({
  outOfStockProduct: record({
    outOfStockLabel: text,
    outOfStockCtaLabel: text,
    outOfStockToastMessage: text,
    outOfStockDeliveryToastText: text,
  }),
  enableOneClickCheckout: flag,
  buyNowBottomSheetData: record({ heading: text, cartIcon: address }),
  buyNowAppointmentCardData: record({
    productTypeImage: address,
    productSubtitle: text,
    appointmentTitle: text,
    appointmentSubtitle: text,
    scheduledAppointmentSubtitle: text,
    editAppointmentImage: address,
  }),
  buyNowFreeGift: record({ title: text, freeImage: address }),
  buyNowPaymentSummary: record({
    toPayText: text,
    walletUsedText: text,
    totalWalletUsedText: text,
    saveText: text,
    saveSubtext: text,
    walletSaveText: text,
    /** An animation. */
    saveIcon: address,
  }),
  buyNowWalletData: record({ walletIcon: address, walletTitle: text, buttonText: text, paymentSubTitle: text }),
  /** `source` is an animation. */
  loaderData: record({ source: address, message: text }),
});

export type IPDPConfig = Shaped<typeof pdpConfig>;
