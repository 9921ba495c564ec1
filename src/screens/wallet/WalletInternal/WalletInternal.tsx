import { ScrollView, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import { ClearOfKeyboard } from '@/lumo/src/components/common/ClearOfKeyboard';
import { CornerBackButton } from '@/lumo/src/components/common/CornerBackButton';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { OfferBanner } from '../blocks/WalletRechargeBlocks';
import { WalletInternalAppShell } from '../top-up/WalletInternalAppShell';
import { EnterAmountSection } from './EnterAmountSection';
import { useWalletInternal } from './useWalletInternal';
import { walletInternalStyles } from './WalletInternal.styles';
import { WalletUpperSection } from './WalletUpperSection';

/** The wallet's balance, and a top-up by offer, field or pill. */
export function WalletInternal() {
  const { state, actions } = useWalletInternal({ isGetDigitalWalletJson: true });
  const { pageTop, balance, hasMoney, offerHeading, title, themePallets, isDisabled } = state;
  const styles = useThemedStyleSheet(walletInternalStyles, { ...themePallets, isDisabled });

  if (state.isLoading) return <WalletInternalAppShell />;
  if (!state.digitalWalletPageData) return <ErrorComponent handleGoBack={actions.handleGoBack} />;
  return (
    <View style={styles.page}>
      <WalletUpperSection state={{ ...pageTop, themePallets, balance, hasMoney }} />
      <CornerBackButton onPress={actions.handleGoBack} />
      <ClearOfKeyboard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <View style={styles.offers}>
            {!!offerHeading && (
              <Typography variant="body-base-bold" role="heading">
                {offerHeading}
              </Typography>
            )}
            {!!title && <OfferBanner text={title} config={{ container: styles.banner, text: styles.text }} />}
          </View>
          <EnterAmountSection
            offerItemsList={state.offerItemsList}
            userAmount={state.userAmount}
            bonusAmountTiers={state.bonusAmountTiers}
            pillAmounts={state.pillAmounts}
            lumoAnalytics={state.lumoAnalytics}
            themePallets={themePallets}
            actions={actions}
          />
        </ScrollView>
        <View style={styles.footer}>
          <Button size="md" fullWidth disabled={isDisabled} style={styles.button} onPress={actions.handleProceedToPay}>
            {state.ctaLabel}
          </Button>
        </View>
      </ClearOfKeyboard>
    </View>
  );
}
