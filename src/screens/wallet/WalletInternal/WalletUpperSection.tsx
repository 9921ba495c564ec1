import { useEventSwitch } from '@/actions';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { IThemePallets } from '../blocks/palette';
import { UpperSection } from '../blocks/WalletRechargeBlocks';
import type { ITopUpPage } from '../top-up/pageShape';
import { walletInternalStyles } from './WalletInternal.styles';

interface IWalletUpperSectionProps {
  state: NonNullable<ITopUpPage['pageTop']> & {
    themePallets?: IThemePallets;
    /** As it reads, such as "1,510"; "" while it isn't known. */
    balance: string;
    hasMoney: boolean;
  };
}

export function WalletUpperSection({ state }: IWalletUpperSectionProps) {
  const { heading, rupeeSymbol, balance, hasMoney, walletImgOrClass, walletImgOrClassStyles } = state;
  const { text, icon, iconStyles, action, actionData, ...row } = state.transactionRedirect ?? {};
  const styles = useThemedStyleSheet(walletInternalStyles, { ...state.themePallets });
  const { onEventSwitch } = useEventSwitch();

  function openTransactions(): void {
    if (action) void onEventSwitch(action, actionData);
  }

  const transactions = {
    ...row,
    startText: text,
    image: icon,
    config: { image: [styles.arrow, iconStyles] },
    actions: { onContainerClick: openTransactions, onEndTextClick: openTransactions },
  };
  return (
    <UpperSection
      availableBalance={{
        heading,
        rupeeSymbol: balance && rupeeSymbol,
        balance,
        image: walletImgOrClass,
        config: {
          heading: styles.text,
          symbol: styles.text,
          balance: styles.text,
          image: [styles.walletImage, walletImgOrClassStyles],
        },
      }}
      showDivider={hasMoney}
      showMore={hasMoney ? transactions : undefined}
      config={{ container: styles.header }}
    />
  );
}
