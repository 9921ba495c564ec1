/*
 * Shows up to two lines of delivery status, each with an icon and a text. The surrounding view
 * stays mounted even when empty, so that a screen reader can announce lines that appear in it
 * later.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

interface IStatusLine {
  text?: string;
  image?: string;
}

export interface IPincodeDataProps {
  /** Where to, then when. */
  deliveryData?: readonly IStatusLine[];
}

/**
 * The testID goes on the text, not on the row.
 */
function StatusLine({ line: { text, image }, testID }: { line: IStatusLine; testID: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.line}>
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={styles.icon} />
      <Typography testID={testID} variant="body-base-bold" style={styles.successText}>
        {text}
      </Typography>
    </View>
  );
}

/**
 * Position decides the meaning, and entries after the second are ignored. The first line shows
 * whenever it exists, the second only with an image: a second entry of just { text } is left out.
 */
export function PincodeData({ deliveryData: [deliverTo, deliverOn] = [] }: IPincodeDataProps) {
  return (
    <View aria-live="polite">
      {deliverTo && <StatusLine line={deliverTo} testID="deliverToStatus" />}
      {!!deliverOn?.image && <StatusLine line={deliverOn} testID="deliverOnStatus" />}
    </View>
  );
}

/**
 * flexShrink lets a long text wrap beside its icon instead of running out of the row.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    line: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], marginTop: SIZE[1.5] },
    icon: { width: SIZE[2], height: SIZE[2] },
    successText: { flexShrink: 1 },
  });
