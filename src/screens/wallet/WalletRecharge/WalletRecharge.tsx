/*
 * Renders the top-up page from the state and actions of useWalletRecharge: an empty shell while
 * the page loads, an error page if none came, else balance, amount field, ready-made options and
 * pay buttons. The amount makes a round trip. The field hands typed text to setInputTextValue,
 * gets it back as inputText, and then asks handleCalculateBonus for the total, which also sets the
 * error text and switches the buttons. An amount in the route changes the layout: the field then
 * stands above the options instead of below them.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ClearOfKeyboard } from '@/lumo/src/components/common/ClearOfKeyboard';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { PaymentFailModal } from '@/shared/payments/methods';

import { BalanceComponent, RechargeComponentList, WhyUseCardList } from '../blocks/rechargeOptionBlocks';
import { InputField } from '../blocks/WalletRechargeBlocks';
import { WalletInternalAppShell } from '../top-up/WalletInternalAppShell';
import { PayButtons } from './PayButtons';
import { useWalletRecharge } from './useWalletRecharge';

/**
 * The text is rendered as HTML. A missing or empty one gives no element at all, so its margins
 * leave no gap. The style hook runs before that return because hooks must run in the same order on
 * each render.
 */
function Line({ text, variant }: { text?: string; variant: string }) {
  const styles = useThemedStyleSheet(getStyles);
  if (!text) return null;
  return (
    <Typography variant={variant} style={styles.line}>
      <RenderHtml>{text}</RenderHtml>
    </Typography>
  );
}

/**
 * Stands in for the balance until it is known. Both parts have to be empty strings:
 * BalanceComponent turns a missing amount into 0, which would look like a real balance.
 */
const NO_SUM = { amount: '', rupeeSymbol: '' };

/** A top-up by a ready-made option or a typed amount, also in instalments. */
export function WalletRecharge({ navigation, route }: IScreenProps) {
  const { state, actions, unSelectAll } = useWalletRecharge({ route });
  const { digitalWalletPageData: page, rechargeAmount } = state;
  const styles = useThemedStyleSheet(getStyles);

  // The error page brings its own back button.
  const hasFailed = !state.isLoading && !page;
  // A layout effect runs before the screen is painted, so the error page doesn't flash up beneath
  // the navigator's header. The cleanup brings the header back when a page arrives after all or
  // the screen goes away. It stands above the early returns, as hooks must.
  useLayoutEffect(() => {
    if (!hasFailed) return undefined;
    navigation.setOptions({ headerShown: false });
    return () => navigation.setOptions({ headerShown: true });
  }, [hasFailed, navigation]);

  // Loading is tested first, since a missing page means failure only once loading is over.
  if (state.isLoading) return <WalletInternalAppShell />;
  if (!page) return <ErrorComponent handleGoBack={actions.handleBack} />;

  const { rechargeWidget, inputField, rechargeData, whyUseZVCard, button, balanceContainer, noCostEmi } = page;
  // The spread comes first, so the props below it win over fields of the same name from the page.
  // With offerText "0" the field shows a zero result until there is an amount.
  const field = (
    <InputField
      {...inputField}
      symbol={inputField?.rupeeSymbol}
      inputText={state.inputTextValue}
      offerText="0"
      upperLimit={state.upperLimit}
      errorText={state.errorText}
      actions={{ setInputTextValue: actions.setInputTextValue, onChangeText: actions.handleCalculateBonus }}
    />
  );
  // The ref lets useAmountEntry tell the list about each amount that it checks, so that the
  // selection can follow a typed amount.
  const options = (
    <RechargeComponentList
      ref={unSelectAll}
      state={{ ...rechargeData, rechargeAmount }}
      actions={{ onItemSelected: actions.handleOnItemSelected }}
    />
  );

  // The pay buttons stand outside the ScrollView and so don't scroll away. The failure modal also
  // needs noCostActive, because only the payment in instalments runs on this screen.
  return (
    <View style={styles.page}>
      <ClearOfKeyboard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <BalanceComponent
            state={{ ...balanceContainer, ...(state.isBalanceKnown ? { amount: state.balance } : NO_SUM) }}
            actions={{ viewTransactionsRedirect: actions.handleViewTransactionsRedirect }}
          />
          {rechargeAmount ? (
            <View style={[styles.options, rechargeData?.config]}>
              <Line
                text={rechargeWidget?.heading?.text}
                variant={rechargeWidget?.heading?.variant ?? 'subheading-bold'}
              />
              <View style={styles.aboveOptions}>{field}</View>
              {options}
            </View>
          ) : (
            <View style={[styles.options, rechargeData?.config]}>
              {options}
              {field}
              <Line text={inputField?.suggestionText} variant="tag-regular" />
            </View>
          )}
          <WhyUseCardList {...whyUseZVCard} />
        </ScrollView>
        <PayButtons
          button={button}
          noCostEmi={noCostEmi}
          enableNCEButton={state.enableNCEButton}
          isDisabled={state.isDisabled}
          onPay={actions.handleOnClick}
          onPayInInstalments={actions.handleOnNoCostEmiClick}
        />
      </ClearOfKeyboard>
      {state.isPaymentError && state.noCostActive && (
        <PaymentFailModal isPaymentError data={state.failureTexts} actions={actions} />
      )}
    </View>
  );
}

const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    content: { gap: SIZE[2], paddingTop: SIZE[2] },
    options: { borderRadius: BORDER_RADIUS[2] },
    aboveOptions: { marginBottom: SIZE[2] },
    line: { marginTop: SIZE[1], marginHorizontal: SIZE[2] },
  });
