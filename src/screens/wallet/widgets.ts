/*
 * Ties two widget names to wallet components through loader functions, each of which imports its
 * module dynamically and picks out the named export.
 */
import { lazyWidget } from '@/widgets/lazyWidget';
import type { IWidgetTable } from '@/widgets/widgetTable';

export const widgets: IWidgetTable = {
  WALLET_CURRENT_BALANCE: lazyWidget(() =>
    import('@/shared/wallet/WalletCurrentBalance').then(({ WalletCurrentBalance }) => WalletCurrentBalance),
  ),
  WALLET_TRANSACTION: lazyWidget(() =>
    import('@/shared/wallet/WalletTransaction').then(({ WalletTransaction }) => WalletTransaction),
  ),
};
