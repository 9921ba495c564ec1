export interface ILinkEvent {
  url: string;
  /** The link stood in a text of the app. */
  handleFromRenderHTML?: boolean;
  /** When no screen serves the link, it opens outside the app instead of in the web page screen. */
  externalLinkHandle?: boolean;
}

const listeners = new Set<(event: ILinkEvent) => void>();

/** Hands a link that was followed inside the app to whoever routes links. */
export function openLink(event: ILinkEvent): void {
  for (const listener of listeners) listener(event);
}

export function subscribeToLinks(listener: (event: ILinkEvent) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
