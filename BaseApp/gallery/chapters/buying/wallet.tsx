/*
 * Shows the wallet's header, balance, top-up, reasons, history and error blocks as gallery
 * samples. The top-up sample is the interactive one: offers, pills and the editable field all
 * write to one amount string, and the fields read it back. The other samples pass constants and
 * answer presses with toasts.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { iconUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import { calculateBonus } from '@/screens/wallet/amountRules';
import { BalanceComponent, WhyUseCardList } from '@/screens/wallet/blocks/rechargeOptionBlocks';
import {
  InputField,
  OfferBanner,
  OfferItemsList,
  Pills,
  ShowMore,
  UpperSection,
} from '@/screens/wallet/blocks/WalletRechargeBlocks';
import { WalletCurrentBalance } from '@/shared/wallet/WalletCurrentBalance';
import { WalletTransaction } from '@/shared/wallet/WalletTransaction';

import type { IChapter } from '../../types';

/**
 * Gives back a function, so the toast waits for the press instead of firing during render.
 */
const tell = (message: string) => () => toast('success', message);

const Header = () => (
  <>
    <UpperSection
      availableBalance={{ heading: 'Your wallet', rupeeSymbol: '₹', balance: '1,510', image: iconUrl('wallet') }}
      showMore={{ startText: 'View transactions', image: iconUrl('next'), actions: { onContainerClick: tell('Row') } }}
    />
    <ShowMore startText="Offers" endText="See all" actions={{ onEndTextClick: tell('End text') }} />
  </>
);

const BalanceCard = () => (
  <BalanceComponent
    state={{
      title: 'Wallet balance',
      image: iconUrl('wallet'),
      rupeeSymbol: '₹',
      amount: 250,
      transactionRedirect: { text: 'View transactions', icon: iconUrl('next') },
    }}
    actions={{ viewTransactionsRedirect: tell('Transactions') }}
  />
);

/**
 * The id doubles as the offer amount, so two offers for the same amount would also share an id.
 */
const offer = (id: number) => ({ id, offerAmountText: 'Add', rupeeSymbol: '₹', offerAmount: id });
/**
 * Three variants of one offer shape: full bonus texts with the active mark, a partial set, and no
 * bonus at all. The bonus strings are typed by hand to match 5%: 1000 gives 50 and 2000 gives 100.
 */
const OFFERS = [
  {
    ...offer(1000),
    bonus: '+ ₹50',
    bonusText1: 'GET',
    bonusText2: '5%',
    bonusText3: 'MORE',
    title: 'Most popular',
    active: true,
  },
  { ...offer(2000), bonus: '+ ₹100', bonusText2: '5%' },
  offer(500),
];
/**
 * Converts the typed text before applying a single 5 percent rule. Number turns an empty string
 * into 0 and text that is not numeric into NaN, and either value goes on to calculateBonus
 * unchanged.
 */
const withBonus = (amount: string) => calculateBonus(Number(amount), [{ bonusType: 'PERCENT', bonusValue: 5 }]);

/**
 * The amount is kept as a string because the input field edits text. Offers replace it, while
 * pills add to it, and both sides are converted with Number first: '1000' plus the 200 pill
 * becomes '1200', whereas joining the strings would give '1000200'.
 */
function Amount() {
  const [amount, setAmount] = useState('1000');
  // Spread into both fields below, so they show the same amount. The locked one gets no actions
  // and therefore follows the state without being able to change it.
  const field = { symbol: '₹', rupeeSymbol: '₹', defaultText: 'You get', upperLimit: 10_000, inputText: amount };
  return (
    <>
      <OfferBanner image={iconUrl('gift')} htmlText="Get up to <i>10% extra</i>" />
      <OfferItemsList data={OFFERS} actions={{ onItemClicked: ({ offerAmount }) => setAmount(String(offerAmount)) }} />
      <InputField
        {...field}
        heading={{ text: 'Enter an amount' }}
        actions={{ setInputTextValue: setAmount, onChangeText: withBonus }}
      />
      <Pills
        data={[200, 500].map((id) => ({ id, amount: `+ ₹${id}` }))}
        actions={{ onPillClicked: ({ id }) => setAmount(String(Number(amount) + Number(id))) }}
      />
      <InputField {...field} isEditable={false} errorText="This amount is fixed" />
    </>
  );
}

const Reasons = () => (
  <WhyUseCardList
    heading="Why use the wallet?"
    list={[
      { image: iconUrl('gift'), text: 'Extra money', subText: 'Up to <b>10% bonus</b> on each top-up that you make' },
      { image: iconUrl('wallet'), text: 'One tap', subText: 'No card' },
    ]}
  />
);

/**
 * Covers the balance with and without a value, then three kinds of transaction: positive points,
 * negative points with an order id, and an empty object that exercises a row with no data.
 */
const History = () => (
  <>
    <WalletCurrentBalance balance={1510} />
    <WalletCurrentBalance />
    <WalletTransaction
      transactions={[
        { cashbackPoints: 1260, redeemedDate: '12 Mar 2026' },
        { cashbackPoints: -150, redeemedDate: '2 Mar 2026', orderId: 'ZV200001' },
        {},
      ]}
      actions={{ viewAll: tell('All transactions') }}
    />
  </>
);

/**
 * The fixed height bounds the error block, so it cannot take more room than its sample needs.
 */
const Failure = () => (
  <View style={{ height: 240 }}>
    <ErrorComponent handleGoBack={tell('Back')} />
  </View>
);

export const wallet: IChapter = {
  title: 'Wallet',
  samples: [
    { title: 'UpperSection and ShowMore', Component: Header },
    { title: 'BalanceComponent', Component: BalanceCard },
    { title: 'Offers, amount field and pills', Component: Amount },
    { title: 'WhyUseCardList', Component: Reasons },
    { title: 'Balance and transactions', Component: History },
    { title: 'ErrorComponent', Component: Failure },
  ],
};
