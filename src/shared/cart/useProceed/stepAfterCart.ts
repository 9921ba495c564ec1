interface ICustomer {
  isLoggedIn: boolean;
  haveAddressesBeenFetched: boolean;
  /** Of their own. */
  hasAddresses: boolean;
  /** Those of the checkout partner count too. */
  addressCount: number;
}

export function stepAfterCart(customer: ICustomer): 'login' | 'payment' | 'partnerAddresses' | 'newAddress' {
  if (!customer.isLoggedIn) return 'login';
  // The way to the payment fetches addresses that aren't known yet, and decides.
  if (customer.hasAddresses || !customer.haveAddressesBeenFetched) return 'payment';
  return customer.addressCount > 0 ? 'partnerAddresses' : 'newAddress';
}
