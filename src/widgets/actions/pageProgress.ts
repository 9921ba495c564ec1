/** What a page tells its widgets of the cart and of its calls. */
export interface IPageProgress {
  /** Whichever product it is about. */
  isCartUpdating: boolean;
  /** SKU of the product that the cart is changing, "" while several are in one step. */
  updatingItemId: string;
  updatingMultipleItemIds: readonly string[];
  isEndPointCalled: boolean;
}

/** For the static `context` of a widget that hands these to `useActionsHook`. */
export const PAGE_PROGRESS = [
  'isCartUpdating',
  'updatingItemId',
  'isEndPointCalled',
  'updatingMultipleItemIds',
] as const satisfies readonly (keyof IPageProgress)[];
