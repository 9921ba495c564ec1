import { StyleSheet, View } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IFeedbackSuccessProps {
  title?: string;
  subtitle?: string;
  setSuccessfeedback: (isShown: boolean) => void;
}

/** A sheet of thanks. It is open for as long as it is drawn. */
export function FeedbackSuccess({
  title = 'Thank you for the feedback',
  subtitle = 'Thank you for taking out the time to help us improve.',
  setSuccessfeedback,
}: IFeedbackSuccessProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const close = () => setSuccessfeedback(false);
  return (
    <BaseBottomSheet visible onBackButtonPress={close} onBackdropPress={close}>
      <View style={styles.content}>
        {!!title && (
          <Typography role="heading" variant="heading-sm-bold" style={styles.title}>
            {title}
          </Typography>
        )}
        {!!subtitle && (
          <Typography variant="subheading-light" style={styles.subtitle}>
            {subtitle}
          </Typography>
        )}
      </View>
    </BaseBottomSheet>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    content: { gap: SIZE[1], padding: SIZE[4] },
    title: { textAlign: 'center', color: COLOR.SUCCESS[500] },
    subtitle: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
  });
