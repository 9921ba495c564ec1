export interface ILineProgress {
  isCartUpdating?: boolean;
  /** SKU of the line that is being changed. */
  updatingItemId?: string;
}

const AT_REST: ILineProgress = {};

/** What a line is told of a change: only its own. So the others, which may be many, needn't be drawn again for it. */
export const progressOf = (sku: string, progress: ILineProgress): ILineProgress =>
  progress.isCartUpdating && progress.updatingItemId === sku ? progress : AT_REST;
