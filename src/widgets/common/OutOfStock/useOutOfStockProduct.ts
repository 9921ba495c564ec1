/*
 * Gives a product page its sold-out state: an overlay that hides after a while, the delivery
 * sentence and the handler for a request.
 */
import { useEffect, useState } from 'react';

import { deliveryText, type IOutOfStockTexts } from './outOfStockTexts';
import { type IAwaitedProduct, useNotifyMe } from './useNotifyMe';

/** Milliseconds for which a sold-out product's page says so over its pictures. */
const OVERLAY_TIME = 1500;

interface IOutOfStockProduct {
  productInfo?: IAwaitedProduct | null;
  outOfStockConfig?: IOutOfStockTexts | null;
}

/** For the page of one product. */
export function useOutOfStockProduct({ productInfo, outOfStockConfig }: IOutOfStockProduct) {
  // The built-in texts aren't used here: without a config the delivery sentence is empty.
  const { outOfStockToastMessage = '', outOfStockDeliveryToastText = '' } = outOfStockConfig ?? {};
  const handleNotifyMe = useNotifyMe(productInfo ?? {}, outOfStockToastMessage);
  const [oosOverlayVisible, setOosOverlayVisible] = useState(true);
  // Runs once per mount, so a new product in the same page doesn't bring the overlay back. Leaving
  // early clears the timer.
  useEffect(() => {
    const timer = setTimeout(() => setOosOverlayVisible(false), OVERLAY_TIME);
    return () => clearTimeout(timer);
  }, []);
  const oosDeliveryToastText = deliveryText(outOfStockDeliveryToastText, productInfo?.availableDays);
  return { state: { oosOverlayVisible, oosDeliveryToastText }, actions: { handleNotifyMe } };
}
