import compact from 'es-toolkit/compat/compact';
import isEmpty from 'es-toolkit/compat/isEmpty';

import type { IPaymentEntry, IPaymentOrderData, IPreferredPayment } from '@/stores/one-click';

export interface IPaymentFlags {
  isPhonePayPresent?: boolean;
  isGPayPresent?: boolean;
  isPaytmPresent?: boolean;
  isCredEligible?: boolean;
  isSimplBnplEligible?: boolean;
  isBnplWalletLinked?: boolean;
  isLazyPayEligible?: boolean;
  isLazyWalletLinked?: boolean;
}

export interface IPaymentChoice {
  selectedMethod?: IPreferredPayment;
  selectedPaymentData?: IPaymentEntry;
}

function isUsable({ paymentMethod, paymentSubType }: IPreferredPayment, flags: IPaymentFlags): boolean | undefined {
  switch (`${paymentMethod} ${paymentSubType}`) {
    case 'gokwik collect':
      return true;
    case 'juspay phonepe':
    case 'gokwik phonepe':
      return flags.isPhonePayPresent;
    case 'juspay gpay':
    case 'gokwik gpay':
      return flags.isGPayPresent;
    case 'juspay paytm':
    case 'gokwik paytm':
      return flags.isPaytmPresent;
    case 'juspay lazypay':
      return flags.isLazyPayEligible && flags.isLazyWalletLinked;
    case 'juspay simpl':
      return flags.isSimplBnplEligible && flags.isBnplWalletLinked;
    case 'cred cred':
      return flags.isCredEligible;
    default:
      return false;
  }
}

/** The first of the customer's preferred payments that works on this phone now. */
export function getValidPaymentMethod(
  preferredPayments: IPaymentOrderData['preferredPayments'],
  paymentDetails: IPaymentOrderData['paymentDetails'],
  flags: IPaymentFlags,
): IPaymentChoice | undefined {
  if (!preferredPayments?.length || !paymentDetails || isEmpty(paymentDetails)) return undefined;
  for (const selectedMethod of compact(preferredPayments)) {
    const { paymentMethod, paymentType, paymentSubType } = selectedMethod;
    const selectedPaymentData = paymentDetails[`${paymentMethod}_${paymentType}_${paymentSubType}`];
    if (selectedPaymentData && isUsable(selectedMethod, flags)) return { selectedMethod, selectedPaymentData };
  }
  return {};
}
