import { useState } from 'react';

import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import { useBottomSheetController } from '@/lumo/src/hooks';
import { CredPayToast } from '@/screens/payments/waiting/CredPayToast';
import { CredWaitingScreen } from '@/screens/payments/waiting/CredWaitingScreen';
import { SavedCards, useSavedCardsConfig } from '@/shared/payments/cards';
import { AddNewUpi, LazyPayOTPBottomSheet, SimplePayModal } from '@/shared/payments/pay-later';

import type { IChapter } from '../../types';

const CARDS = [
  { card_token: 'a', card_brand: 'VISA', card_number: '4111-XXXXXXXX-1111', nickname: 'Salary card' },
  { card_token: 'b', card_brand: 'AMEX', card_number: '3782-XXXXXXX-0005', name_on_card: 'Asha Verma' },
  { card_token: 'c', card_brand: 'SODEXO', card_number: '6375-XXXXXXXX-0001', nickname: 'Meals', card_balance: '820' },
];

const PAY_IN_THREE = {
  text: 'Pay in 3',
  subtext: 'a month',
  subtitle: 'No interest and no fees',
  transactions: [{ id: 1, label: 'Due on' }, { id: 2, label: 'Due on' }, { id: 3 }],
};

const Opener = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Button size="md" variant="secondary" onPress={onPress}>
    {label}
  </Button>
);

function Cards() {
  return (
    <SavedCards
      isSavedCardActive
      hasOnlyOneMethod
      amount={1499}
      cardsState={{ ...useSavedCardsConfig(), showSavedCards: true, cards: CARDS }}
      handleOnSavedCardPayDebounce={({ card_brand }) => toast('success', `Paying by ${card_brand}`)}
    />
  );
}

function Linking() {
  const [isVisible, open, close] = useBottomSheetController();
  const [isValid, setIsValid] = useState<boolean | null>(null);
  return (
    <>
      <Opener label="Link LazyPay" onPress={open} />
      {isVisible && (
        <LazyPayOTPBottomSheet
          otpScreenData={{ title: 'Link your account', subtitle: 'The code is 1234', resendText: 'Resend in ' }}
          isLazyPayOTPValid={isValid}
          actions={{
            onLazyPayBSToggle: close,
            setIsLazyOTPValid: setIsValid,
            handleLazyPayAuthentication: (_, otp) => (otp === '1234' ? close() : setIsValid(false)),
          }}
        />
      )}
    </>
  );
}

function Instalments() {
  const [isVisible, open, close] = useBottomSheetController();
  const actions = { handleSimplModalToggle: close };
  return (
    <>
      <Opener label="Pay in three" onPress={open} />
      <SimplePayModal totalAmount={1000} data={PAY_IN_THREE} showModal={isVisible} actions={actions} />
    </>
  );
}

function UpiId() {
  const [isVisible, open, close] = useBottomSheetController();
  const onVerifyNow = (upi: string) => toast('success', `Verifying ${upi}`);
  return (
    <>
      <Opener label="Add a UPI ID" onPress={open} />
      <AddNewUpi isVisible={isVisible} actions={{ onClose: close, onVerifyNow }} />
    </>
  );
}

const CredStrip = () => <CredPayToast actions={{ onCredCheckout: () => toast('success', 'Checking out') }} />;
const CredWait = () => <CredWaitingScreen amount={1499} offerText="Earn CRED coins on this order" />;

export const cardsAndPayLater: IChapter = {
  title: 'Cards and pay later',
  samples: [
    { title: 'SavedCards', Component: Cards },
    { title: 'LazyPayOTPBottomSheet', Component: Linking },
    { title: 'SimplePayModal', Component: Instalments },
    { title: 'AddNewUpi', Component: UpiId },
    { title: 'CredPayToast', Component: CredStrip },
    { title: 'CredWaitingScreen', Component: CredWait },
  ],
};
