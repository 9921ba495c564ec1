/*
 * Draws the row that shows the chosen bank and asks for the chooser to be opened. It keeps no
 * state of its own: label and open flag come from the card form's props, and a press only calls
 * back.
 */
import { StyleSheet, View } from 'react-native';

import Chevron from '@/lumo/src/components/common/Chevron';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface ISelectBankProps {
  /** Of the chosen bank. */
  label?: string;
  /**
   * Counts as closed when left out. It turns the chevron and is announced to screen readers.
   */
  isOpen?: boolean;
  onPress: () => void;
}

/** Opens the bank chooser. */
export function SelectBank({ label, isOpen = false, onPress }: ISelectBankProps) {
  // Without a label the row shows a prompt in the secondary colour, so that it doesn't look like a
  // choice already made.
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  return (
    <CustomPressable aria-expanded={isOpen} style={styles.row} onPress={onPress}>
      <Typography variant="body-base-regular" color={label ? TEXT.PRIMARY_TEXT : TEXT.SECONDARY_TEXT}>
        {label ?? 'Select your bank'}
      </Typography>
      <View style={!isOpen && styles.turned}>
        <Chevron color={TEXT.PRIMARY_TEXT} />
      </View>
    </CustomPressable>
  );
}

/**
 * The half turn applies while the chooser is closed; open, the chevron stands as it is drawn.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: {
      height: SIZE[6],
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: SIZE[1.5],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.NEUTRALS.TEXT_FIELD_STROKE,
    },
    turned: { transform: [{ rotate: '180deg' }] },
  });
