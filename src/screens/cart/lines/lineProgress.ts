export interface ILineProgress {
  isCartUpdating?: boolean;
  /** SKU of the line that is being changed. */
  updatingItemId?: string;
}

const AT_REST: ILineProgress = {};

/**
 * What a line is told of the cart's changes: only of its own. So the others, which may be many, needn't be drawn again
 * for it, and take presses, which wait for their turn.
 */
export const progressOf = (sku: string, itemsBeingUpdated: readonly string[]): ILineProgress =>
  itemsBeingUpdated.includes(sku) ? { isCartUpdating: true, updatingItemId: sku } : AT_REST;
