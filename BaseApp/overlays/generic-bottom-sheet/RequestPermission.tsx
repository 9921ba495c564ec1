/*
 * Asks for a permission that has to be granted in the phone's settings. The wording comes from the
 * opener's data, and the button both opens the settings and closes the sheet.
 */
import { StyleSheet, View } from 'react-native';

import { logError } from '@/core/errors/logError';
import Button from '@/lumo/src/components/common/Button';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITextCopies } from '@/lumo/src/localisation';
import type { ITheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';
import { openSettings } from '@/platform/app';

interface IRequestPermissionProps {
  /**
   * A field within the sheet's own data, which is spread into the props. It comes unchecked, hence
   * textOf around each copy.
   */
  data?: Partial<ITextCopies> | null;
  closeBottomSheet: () => void;
}

/** For who has once refused for good: from then on only the phone's settings can allow it. */
export function RequestPermission({ data, closeBottomSheet }: IRequestPermissionProps) {
  const styles = useThemedStyleSheet(generateStyles);

  function onPress() {
    // Not awaited, so the sheet closes at once. If the settings fail to open, that is logged
    // instead of becoming an unhandled rejection.
    openSettings().catch(logError);
    closeBottomSheet();
  }

  return (
    <View style={styles.column}>
      <Typography variant="heading-sm-bold" style={styles.text}>
        {textOf(data?.REQUEST_PERMISSION_TITLE)}
      </Typography>
      <Typography variant="tag-regular" style={styles.text}>
        {textOf(data?.REQUEST_PERMISSION_SUBTITLE)}
      </Typography>
      <Button textVariant="cta-label-lg" onPress={onPress}>
        {textOf(data?.REQUEST_PERMISSION_CTA_LABEL)}
      </Button>
    </View>
  );
}

/**
 * The column keeps at least 30 percent of the window's height, 240 of 800, however short the
 * copies are.
 */
const generateStyles = ({ DLS: { SIZE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    column: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[2],
      minHeight: DIMENSION.window.height * 0.3,
    },
    text: { maxWidth: '90%', textAlign: 'center' },
  });
