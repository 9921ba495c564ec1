/*
 * Shows the banks in a modal as a list of radio buttons, with one button to confirm and one to
 * cancel. A press on a row only moves the tick, which is this component's own state; the parent
 * learns of a bank through `onClose`. Every way of closing calls it with the bank that is to hold:
 * the ticked one on confirming, the former one otherwise.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import AppModal from '@/lumo/src/components/common/AppModal';
import Button from '@/lumo/src/components/common/Button';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { ITheme } from '@/lumo/src/theme';

import type { IEmiBank } from '../CreditAndDebitCard';

interface IBankChooserProps {
  /**
   * The parent keeps the chooser mounted and only switches this flag, so the tick outlives a
   * closing.
   */
  visible: boolean;
  banks: readonly IEmiBank[];
  selectedBank?: IEmiBank;
  /**
   * Each text has its own fallback; the title's comes from the localisation.
   */
  texts?: { ModalTitle?: string; SelectButtonText?: string; CancelButtonText?: string };
  /** With the bank that holds from now on. */
  onClose: (selectedBank?: IEmiBank) => void;
}

export function BankChooser({ visible, banks, selectedBank, texts, onClose }: IBankChooserProps) {
  const { SELECT_BANK_TEXT } = useLocalisationContext();
  const { ModalTitle = SELECT_BANK_TEXT, SelectButtonText = 'Select', CancelButtonText = 'Cancel' } = texts ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  // A draft, apart from the confirmed bank. `selectedBank` is read here only on the first render,
  // so later changes of the prop don't move the tick.
  const [ticked, setTicked] = useState(selectedBank);

  // Also runs on the back button and on a press beside the card. Say bank A is confirmed and B
  // ticked: the tick goes back to A, and A is passed on, so the parent's choice doesn't change.
  // With no bank confirmed, the tick is left where it is.
  function cancel(): void {
    if (selectedBank) setTicked(selectedBank);
    onClose(selectedBank);
  }

  return (
    <AppModal visible={visible} position="center" onBackButtonPress={cancel} onBackdropPress={cancel}>
      <View style={styles.card}>
        <Typography variant="heading-sm-bold" role="heading">
          {ModalTitle}
        </Typography>
        <ScrollView>
          {banks.map((bank) => (
            <CustomPressable
              key={bank.value}
              accessibilityRole="radio"
              aria-checked={bank.value === ticked?.value}
              style={styles.row}
              onPress={() => setTicked(bank)}
            >
              <Typography variant="body-base-regular" style={styles.share}>
                {bank.label}
              </Typography>
              <PlainRadioButton isChecked={bank.value === ticked?.value} />
            </CustomPressable>
          ))}
        </ScrollView>
        <View style={styles.buttons}>
          <View style={styles.share}>
            <Button fullWidth variant="secondary" onPress={cancel}>
              {CancelButtonText}
            </Button>
          </View>
          <View style={styles.share}>
            <Button fullWidth onPress={() => onClose(ticked)}>
              {SelectButtonText}
            </Button>
          </View>
        </View>
      </View>
    </AppModal>
  );
}

/**
 * The card takes 92% of the window's width up to a fixed limit, and at most 70% of its height: in
 * a window 800 points high that is 560. A longer list of banks scrolls inside it.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    card: {
      width: Math.min(DIMENSION.window.width * 0.92, SIZE[52]),
      maxHeight: DIMENSION.window.height * 0.7,
      gap: SIZE[1.5],
      padding: SIZE[2.5],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], paddingVertical: SIZE[1.5] },
    buttons: { flexDirection: 'row', gap: SIZE[1.5] },
    share: { flex: 1 },
  });
