import { StyleSheet, View } from 'react-native';

import { logError } from '@/core/errors/logError';
import Button from '@/lumo/src/components/common/Button';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITextCopies, useLocalisationContext } from '@/lumo/src/localisation';
import type { ITheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';
import { openSettings } from '@/platform/app';

interface IRequestPermissionProps {
  /** In place of the app's own texts. */
  data?: Pick<
    ITextCopies,
    'REQUEST_PERMISSION_TITLE' | 'REQUEST_PERMISSION_SUBTITLE' | 'REQUEST_PERMISSION_CTA_LABEL'
  > | null;
  closeBottomSheet: () => void;
}

/** For who has once refused for good: from then on only the phone's settings can allow it. */
export function RequestPermission({ data, closeBottomSheet }: IRequestPermissionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const ownTexts = useLocalisationContext();
  const texts = data ?? ownTexts;

  function onPress() {
    openSettings().catch(logError);
    closeBottomSheet();
  }

  return (
    <View style={styles.column}>
      <Typography variant="heading-sm-bold" style={styles.text}>
        {textOf(texts.REQUEST_PERMISSION_TITLE)}
      </Typography>
      <Typography variant="tag-regular" style={styles.text}>
        {textOf(texts.REQUEST_PERMISSION_SUBTITLE)}
      </Typography>
      <Button textVariant="cta-label-lg" onPress={onPress}>
        {textOf(texts.REQUEST_PERMISSION_CTA_LABEL)}
      </Button>
    </View>
  );
}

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
