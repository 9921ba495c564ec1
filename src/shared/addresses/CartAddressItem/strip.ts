import { useEffect, useEffectEvent } from 'react';

import { mappedSizesInNumber } from '@/lumo/src/theme';
import { ADDRESS_FORM_CONSTANTS } from '@/lumo/src/utils/addressConstants';
import type { IAddressesSaveProps, IAddressNavigation } from '@/shared/addresses/AddressesSave';
import type { ISelectedAddressItem } from '@/stores/checkout';

// What the cart's strip and the checkout's card have in common.

export type IStripState = NonNullable<IAddressesSaveProps['componentState']> & {
  selectedAddressItem?: Partial<ISelectedAddressItem> | null;
  hasAddresses?: boolean;
  /** The page is loading. */
  isAppShellVisible?: boolean;
  emailRegistered?: boolean;
};

/** For the screen on which an address is added or edited. */
export interface IAddressParams {
  source?: string;
  headerShown?: boolean;
  haveBackIcon?: boolean;
  headerTitle?: string;
}

export interface IStripPlace {
  navigation?: IAddressNavigation;
  addressParams?: IAddressParams;
}

export interface IStripActions extends Pick<
  IAddressesSaveProps['actions'],
  'onDeleteAddress' | 'triggerAddressAnalytics'
> {
  /** Told that the sheet was opened. */
  onChangeAddress?: () => void;
  hydrateUser?: () => unknown;
}

export const STRIP_CONTEXT = ['selectedAddressItem', 'allAddresses', 'selectedAddressId', 'allStates'] as const;
export const STRIP_ACTIONS = ['onAddressSelect', 'onAddNewAddress', 'onEditAddress', 'onDeleteAddress'] as const;

export const withDefaults = ({
  source = '',
  headerShown = true,
  haveBackIcon = true,
  headerTitle = ADDRESS_FORM_CONSTANTS.ADD_NEW_ADDRESS,
}: IAddressParams = {}) => ({ source, headerShown, haveBackIcon, headerTitle });

const ROW_HEIGHT = 120;
const TALLEST_SHEET = 420;

/** From three addresses on the list scrolls. */
export const sheetHeight = (emptyHeight: number, addressCount = 0): number =>
  mappedSizesInNumber(addressCount < 3 ? emptyHeight + ROW_HEIGHT * addressCount : TALLEST_SHEET);

/** Saving an address may have given the customer an e-mail. */
export function useRegisteredEmail(emailRegistered: boolean, hydrateUser: IStripActions['hydrateUser']): void {
  const readCustomer = useEffectEvent(() => void hydrateUser?.());
  useEffect(() => {
    if (!emailRegistered) readCustomer();
  }, [emailRegistered]);
}
