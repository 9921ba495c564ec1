import { StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { PdfView } from '@/platform/pdf';

const DOWNLOAD_AS_PDG_LABEL = 'Download as PDF';

export interface IDownloadPrescriptionProps {
  /** The PDF's address. */
  file?: string;
  actions?: {
    onDownloadPrescriptionClicked?: () => unknown;
    onPdfLoadComplete?: () => void;
    onErrorLoadingPdf?: () => void;
  };
}

/** A prescription's file, with the button that saves it. It fills its parent. */
export function DownloadPrescription({ file = '', actions = {} }: IDownloadPrescriptionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.column}>
      {/* It scrolls by itself; a scroll view around it would take its drags. */}
      <PdfView
        uri={file}
        style={styles.frame}
        onLoadComplete={actions.onPdfLoadComplete}
        onError={actions.onErrorLoadingPdf}
      />
      <Button fullWidth onPress={() => actions.onDownloadPrescriptionClicked?.()}>
        {DOWNLOAD_AS_PDG_LABEL}
      </Button>
    </View>
  );
}

const generateStyles = ({ DIMENSION, DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    column: {
      flex: 1,
      gap: SIZE[2],
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    frame: {
      flex: 1,
      alignSelf: 'center',
      width: DIMENSION.window.width * 0.9,
      maxWidth: '100%',
      overflow: 'hidden',
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
    },
  });
