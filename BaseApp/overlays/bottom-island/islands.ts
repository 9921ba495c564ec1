import isEmpty from 'es-toolkit/compat/isEmpty';

import { recordsOf, textOf } from '@/lumo/src/utils/serverData';
import type { IBottomIsland } from '@/widgets/common/BottomIslandV2';

export interface IBottomIslandRecord extends IBottomIsland {
  type?: string;
  display?: boolean;
  /** Sent along with each of the island's events. */
  analyticsPayload?: Readonly<Record<string, unknown>>;
}

export const isAboutCart = ({ type }: IBottomIslandRecord): boolean => type === 'DYNAMIC_CART_NUDGE';

const getModifiedText = (text: unknown, placeholder: string, count: number): string =>
  textOf(text).replace(placeholder, String(count));

/** The cart's island speaks of the cart as it is now. Without products it has nothing to say. */
function withCartCount({ widget, analyticsPayload, ...island }: IBottomIslandRecord, count: number) {
  return {
    ...island,
    display: count > 0,
    analyticsPayload: { ...analyticsPayload, 'Cart Count': count },
    widget: isEmpty(widget)
      ? undefined
      : {
          ...widget,
          title: getModifiedText(widget?.title, '__CART_COUNT__', count),
          subtitle: getModifiedText(widget?.subtitle, '__CART_COUNT__', count),
        },
  };
}

interface ICircumstances {
  cartCount: number;
  dismissedNudgeIds: Readonly<Record<string, boolean>>;
}

/** Those of the back end's islands that the customer gets to see. */
export const getFilteredBottomIslands = (
  islands: readonly IBottomIslandRecord[] | undefined,
  { cartCount, dismissedNudgeIds }: ICircumstances,
): IBottomIslandRecord[] =>
  recordsOf(islands)
    .map((island) => (isAboutCart(island) ? withCartCount(island, cartCount) : island))
    .filter(({ id, display, widget }) => display && !isEmpty(widget) && !dismissedNudgeIds[textOf(id)]);
