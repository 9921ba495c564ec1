export interface IToast {
  type: string;
  text1: string;
  position?: 'top' | 'bottom';
  visibilityTime?: number;
  onHide?: () => void;
}

export interface ToastHost {
  show(toast: IToast): void;
}

/** The app has one host, and each open sheet one above itself. A host keeps its place however often it draws. */
const mounted: ToastHost[] = [];

export function mountToastHost(host: ToastHost): () => void {
  mounted.push(host);
  return () => void mounted.splice(mounted.indexOf(host), 1);
}

export const topToastHost = (): ToastHost | undefined => mounted.at(-1);
