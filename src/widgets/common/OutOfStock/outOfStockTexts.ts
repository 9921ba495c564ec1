import { isString, pickBy } from 'es-toolkit';

import { useLocalisationContext } from '@/lumo/src/localisation';
import { numberOf, textOf } from '@/lumo/src/utils/serverData';

/** What customers read about a product that is sold out. A page may send texts of its own. */
export interface IOutOfStockTexts {
  /** Over the picture. */
  outOfStockLabel?: string;
  /** On the button that asks to be told when the product is back. */
  outOfStockCtaLabel?: string;
  /** Confirms that. Without it nothing is shown. */
  outOfStockToastMessage?: string;
  /** "++availableDays++" stands for how long it takes. */
  outOfStockDeliveryToastText?: string;
}

const TEXTS = {
  outOfStockLabel: 'Out of stock',
  outOfStockToastMessage: 'Thank you for your request. We will notify you as soon as the product is back in stock',
  outOfStockDeliveryToastText: 'Product is out of stock and will be back in ++availableDays++ days',
};

export function useOutOfStockTexts(given?: IOutOfStockTexts | null): Required<IOutOfStockTexts> {
  const { PRODUCT_NOTIFY_ME_LABEL } = useLocalisationContext();
  return { ...TEXTS, outOfStockCtaLabel: PRODUCT_NOTIFY_ME_LABEL, ...pickBy(given ?? {}, isString) };
}

/** When a product will be back, as a sentence. */
export function deliveryText(text: string, availableDays: unknown): string {
  const days = numberOf(availableDays) === 0 ? '' : textOf(availableDays);
  const sentence = text.replace('++availableDays++', days || 'few');
  return numberOf(days) === 1 ? sentence.replace('days', 'day') : sentence;
}
