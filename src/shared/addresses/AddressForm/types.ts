import type { AddressRecord, IAddressStates, PincodeDetails } from '@/stores/addresses';

/** `firstName` holds the whole name. */
export type IFormValues = Record<'firstName' | 'address' | 'pincode' | 'city' | 'state' | 'email', string>;

type IEmailDetails = IFormValues & { updatedEmail: string };

export interface IAddAddress {
  isVisible?: boolean;
  /** The address to edit. One without `id` is added. */
  address?: AddressRecord;
  states?: readonly IAddressStates[];
  /** The last answer to `getPinCodeDetails`. */
  pinCodeDetails?: PincodeDetails;
  isDataLoading?: boolean;
  showEstimatedDelivery?: boolean;
  /** Without an e-mail of their own the customer is asked for one. */
  emailRegistered?: boolean;
  email?: string;
  actions?: {
    onAddAddress?: (address: AddressRecord) => unknown;
    onEditAddress?: (address: AddressRecord, id: string) => unknown;
    onAddressSelect?: (address: AddressRecord) => unknown;
    onClose?: () => void;
    getPinCodeDetails?: (pincode: string) => unknown;
    onAuthDetailsUpdate?: (details: IEmailDetails & { action: 'signup' }) => unknown;
    saveUserDetailsWithEmail?: (details: IEmailDetails) => unknown;
    /** Told of an address that was added. */
    onChangeRef?: (isAdded: boolean) => void;
    onAddressFormSeen?: (isNew: boolean) => void;
  };
}
