import { noop } from 'es-toolkit';
import { useCallback, useEffect, useState } from 'react';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { acceptAmount, maximumAmount } from '../amountRules';
import type { IOffer } from '../blocks/offers/RenderItem';
import type { IPill } from '../blocks/pills/RenderItem';
import { InputField, OfferItemsList, Pills, ShowMore } from '../blocks/WalletRechargeBlocks';
import type { ITopUpPage } from '../top-up/pageShape';
import { report } from '../top-up/topUpEvents';
import { walletInternalStyles } from './WalletInternal.styles';

interface IEnterAmountSectionProps extends Pick<
  ITopUpPage,
  'userAmount' | 'bonusAmountTiers' | 'pillAmounts' | 'lumoAnalytics' | 'themePallets'
> {
  offerItemsList?: readonly IOffer[];
  actions?: { setIsDisabled?: (isDisabled: boolean) => void; setEnteredAmount?: (amount: string) => void };
}

/** The offers, the field and the pills: three ways to one amount. */
export function EnterAmountSection(props: IEnterAmountSectionProps) {
  const { offerItemsList, userAmount, bonusAmountTiers: tiers, pillAmounts = [], lumoAnalytics, themePallets } = props;
  const { setIsDisabled = noop, setEnteredAmount = noop } = props.actions ?? {};
  const { title, defaultValue = '', rupeeSymbol, placeholder, defaultText } = userAmount ?? {};
  const styles = useThemedStyleSheet(walletInternalStyles, { ...themePallets });
  const { SIZE } = useTheme().DLS;

  const suggested = String(offerItemsList?.find(({ active }) => active)?.offerAmount || defaultValue);
  const [inputText, setInputText] = useState(suggested);
  const [errorText, setErrorText] = useState('');
  const [offered, setOffered] = useState({ offerItemsList, defaultValue });
  if (offered.offerItemsList !== offerItemsList || offered.defaultValue !== defaultValue) {
    setOffered({ offerItemsList, defaultValue });
    if (offerItemsList?.length) setInputText(suggested);
  }
  useEffect(() => setEnteredAmount(inputText), [inputText, setEnteredAmount]);

  const onChangeText = useCallback(
    (amount: string) => acceptAmount(amount, { tiers, setErrorText, setIsDisabled }),
    [tiers, setIsDisabled],
  );

  function onItemClicked({ offerAmount = '' }: IOffer): void {
    setInputText(String(offerAmount));
    report(lumoAnalytics?.offerItemClicked, { amount: offerAmount });
  }

  // A pill without an id is told from the others by its place.
  const pills = pillAmounts.map((pill, place) => ({ ...pill, id: pill.id ?? `place-${place}` }));
  function onPillClicked(pressed: IPill): void {
    const pill = pills.find(({ id }) => id === pressed.id);
    if (pill) setInputText((current) => String((pill.amount ?? 0) + (Number(current) || 0)));
  }

  return (
    <>
      <OfferItemsList data={offerItemsList} themePallets={themePallets} actions={{ onItemClicked }} />
      <ShowMore startText={title} config={{ container: styles.label }} />
      <InputField
        symbol={rupeeSymbol}
        rupeeSymbol={rupeeSymbol}
        placeholder={placeholder}
        defaultText={defaultText}
        inputText={inputText}
        offerText="0"
        upperLimit={maximumAmount(tiers)}
        errorText={errorText}
        actions={{ setInputTextValue: setInputText, onChangeText }}
      />
      <Pills
        data={pills.map((pill) => ({ id: pill.id, amount: `+ ${pill.rupeeSymbol ?? ''}${pill.amount ?? 0}` }))}
        config={{ container: styles.pills, itemStyles: { marginStart: SIZE[2] } }}
        actions={{ onPillClicked }}
      />
    </>
  );
}
