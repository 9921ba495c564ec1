/*
 * Shows payment dialogs and the success screen as gallery samples. The first sample holds a
 * visibility flag for the confirmation modal and also has a button that starts a provider visit.
 * The second just frames the success screen.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import { useTheme } from '@/lumo/src/theme';
import { visitProvider } from '@/platform/payments/payment-stand-in';
import { AreYouSureModal, PaymentSuccessScreen } from '@/shared/payments/engine';
import { callPaymentWatcher } from '@/stores/payments';

import { Row } from '../../Row';
import type { IChapter } from '../../types';

/**
 * The watcher is called first, then the visit starts. The void discards what visitProvider
 * returns, so nothing here waits for its outcome.
 */
function showProvider(): void {
  callPaymentWatcher();
  void visitProvider({ provider: 'Payment gateway', orderId: '' });
}

/**
 * The toggle callback does not flip the flag but sets it to false, so calling it twice still
 * leaves the modal closed. The Yes handler shows a toast and does not touch the flag.
 */
function Dialogs() {
  const [isVisible, setVisible] = useState(false);
  return (
    <Row>
      <Button size="md" variant="secondary" onPress={() => setVisible(true)}>
        Cancel a payment
      </Button>
      <Button size="md" variant="secondary" onPress={showProvider}>
        Provider
      </Button>
      <AreYouSureModal
        isVisible={isVisible}
        toggleVisible={() => setVisible(false)}
        actions={{ onYesClick: () => toast('success', 'Cancelled') }}
      />
    </Row>
  );
}

/**
 * The wrapper sets a height from the theme's size scale, so the screen is laid out in a bounded
 * box rather than one sized by its content.
 */
function Success() {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ height: SIZE[67] }}>
      <PaymentSuccessScreen />
    </View>
  );
}

export const paying: IChapter = {
  title: 'Paying',
  samples: [
    { title: "AreYouSureModal, and the providers' stand-in", Component: Dialogs },
    { title: 'PaymentSuccessScreen', Component: Success },
  ],
};
