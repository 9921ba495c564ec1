import { getCurrentBrand } from '@/config/brand';
import { useDigitalWallet } from '@/stores/app-utilities';
import { useCartStore } from '@/stores/cart';

import { useHeaderActions } from './hooks';

/** What every top bar shows of the customer, and what its icons do. */
export function useCustomerHeader() {
  const { displayBalance } = useDigitalWallet();
  const cartItemCount = useCartStore(({ cart }) => cart.totalItems);
  const { handleHeaderActions } = useHeaderActions();
  return {
    brand: getCurrentBrand(),
    cartItemCount,
    digitalWalletPoints: displayBalance,
    onIconPress: handleHeaderActions,
  };
}
