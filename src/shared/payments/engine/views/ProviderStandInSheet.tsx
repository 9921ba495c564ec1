import axios from 'axios';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { GATEWAY_ORIGIN } from '@/config/origins';
import { toast } from '@/core/toast';
import AppModal from '@/lumo/src/components/common/AppModal';
import Button from '@/lumo/src/components/common/Button';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { useProviderVisit } from '@/platform/payments/payment-stand-in';

/** `outcome` is what really happens; `word` is what the provider tells the app. */
const CHOICES = [
  { label: 'Pay', outcome: 'paid', word: 'charged' },
  { label: 'Decline', outcome: 'declined', word: 'not charged' },
  { label: 'Pay late', outcome: 'late', word: 'not charged' },
  { label: 'False success', outcome: 'declined', word: 'charged' },
] as const;

/** Plays gateway, checkout service and payment apps for the stand-in back end. */
export function ProviderStandInSheet() {
  const styles = useThemedStyleSheet(generateStyles);
  const visit = useProviderVisit((state) => state.visit);
  const chosenFor = useRef<object>(undefined);

  async function choose({ outcome, word }: (typeof CHOICES)[number]): Promise<void> {
    if (!visit || chosenFor.current === visit) return;
    chosenFor.current = visit;
    const { orderId, cardToSave, report } = visit;
    await axios.post(`${GATEWAY_ORIGIN}/outcomes`, { orderId, outcome, cardToSave }).then(
      () => report(word),
      () => {
        chosenFor.current = undefined;
        toast('warning', 'The stand-in back end did not take this.');
      },
    );
  }
  const close = () => visit?.report('left');

  return (
    <AppModal visible={visit !== undefined} onBackButtonPress={close}>
      <View testID="providerSheet" style={styles.sheet}>
        <Typography variant="heading-sm-bold" role="heading">
          {visit?.provider}
        </Typography>
        <Typography variant="body-base-regular" style={styles.note}>
          This is a stand-in. No money moves.
        </Typography>
        {CHOICES.map((choice, place) => (
          <Button
            key={choice.label}
            fullWidth
            variant={place === 0 ? 'primary' : 'secondary'}
            onPress={() => void choose(choice)}
          >
            {choice.label}
          </Button>
        ))}
        <Button fullWidth variant="secondary" onPress={close}>
          Close
        </Button>
      </View>
    </AppModal>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    sheet: {
      gap: SIZE[1],
      padding: SIZE[2],
      paddingBottom: SIZE[5],
      borderTopLeftRadius: BORDER_RADIUS[2],
      borderTopRightRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    note: { marginBottom: SIZE[1], color: COLOR.TEXT.SECONDARY_TEXT },
  });
