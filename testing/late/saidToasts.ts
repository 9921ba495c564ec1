import type { IToast, mountToastHost } from '@/core/toast';

/** What toasts have said since the customer last looked. One takes the place of another at once. */
export const saidToasts: string[] = [];

export const listeningTo =
  (mount: typeof mountToastHost): typeof mountToastHost =>
  (host) =>
    mount({
      ...host,
      show(toast: IToast) {
        if (toast.text1) saidToasts.push(toast.text1);
        host.show(toast);
      },
    });
