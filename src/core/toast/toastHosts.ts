export interface IToast {
  type: string;
  text1: string;
  position?: 'top' | 'bottom';
  visibilityTime?: number;
  onHide?: () => void;
}

export interface ToastHost {
  show(toast: IToast): void;
  /** Ends what it shows, and returns that. */
  handOver?(): IToast | null;
}

/** The app has one host, and each open sheet one above itself. A host keeps its place however often it draws. */
const mounted: ToastHost[] = [];

export const topToastHost = (): ToastHost | undefined => mounted.at(-1);

function move(from?: ToastHost, to?: ToastHost): void {
  const unread = to && from?.handOver?.();
  if (unread) to.show(unread);
}

/** A message goes on above the sheet that opens over it, and below one that closes and says why in one go. */
export function mountToastHost(host: ToastHost): () => void {
  move(topToastHost(), host);
  mounted.push(host);
  return () => {
    mounted.splice(mounted.indexOf(host), 1);
    move(host, topToastHost());
  };
}
