import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { ClockIcon, LanguageIcon } from '@/shared/appointments/consultIcons';
import type { BookSlotsData } from '@/stores/cart';

export type IShownSlot = Pick<BookSlotsData, 'date' | 'slot' | 'immediate' | 'language'>;

interface IChosenSlotProps {
  bookSlotsData?: IShownSlot;
  /** In place of the time of a call right away. */
  iaLabel: string;
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] }, text: { flex: 1 } });

/** The lines of a card that tell when the doctor calls, and in which language. */
export function ChosenSlot({ bookSlotsData = {}, iaLabel }: IChosenSlotProps) {
  const { date = '', slot = '', language = '', immediate } = bookSlotsData;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      <View style={styles.line}>
        <ClockIcon />
        <Typography variant="body-base-regular" testID="appointment-time" style={styles.text}>
          {immediate ? iaLabel : `${date} ${slot}`}
        </Typography>
      </View>
      <View style={styles.line}>
        <LanguageIcon />
        <Typography variant="body-base-regular" testID="appointment-language" style={styles.text}>
          {language}
        </Typography>
      </View>
    </>
  );
}
