/*
 * Hands lazyOverlay a hook and a dynamic import that picks PaymentWatcher from the engine.
 */
import { lazyOverlay } from '@/core/lazy';
import { useIsPaymentWatcherNeeded } from '@/stores/payments';

export const mounts = {
  PaymentWatcher: lazyOverlay(useIsPaymentWatcherNeeded, () =>
    import('@/shared/payments/engine').then(({ PaymentWatcher }) => PaymentWatcher),
  ),
};
