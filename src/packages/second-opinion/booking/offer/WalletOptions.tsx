/*
 * Shows the wallet's picture, texts and amount in a row, with the offer's button below. It holds
 * no state, and a press goes to the handler from the caller.
 */
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { IPaymentOptions } from '../../shell/data/booking';
import { generateStyles } from './StartConsultation.styles';

/**
 * The offer supplies the texts and the button's label, the screen supplies the handler.
 */
type IWalletOptionsProps = NonNullable<IPaymentOptions['walletOptions']> & { onCtaPress: () => void };

/** In the place of the prices, for a wallet that covers none. */
export function WalletOptions({ amount, cta, image, subtitle, title, onCtaPress }: IWalletOptionsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // The picture and the button are each left out when the offer has none, and the texts then take
  // up the free width.
  return (
    <>
      <View style={styles.row}>
        {!!image && <OptimizedImage source={{ uri: image }} resizeMode="contain" style={styles.walletImage} />}
        <View style={styles.rest}>
          <Typography variant="body-base-bold">{title}</Typography>
          <Typography variant="body-base-light" style={styles.secondary}>
            {subtitle}
          </Typography>
        </View>
        <Typography variant="body-base-bold">{amount}</Typography>
      </View>
      {cta && <Button fullWidth label={cta.label} onPress={onCtaPress} />}
    </>
  );
}
