/*
 * Draws a whole page for a failure: a picture and up to two lines of text in the middle, with a
 * retry button and a corner back button as the props ask for them. It keeps no state, so both
 * buttons only pass the press on to the caller.
 */
import { noop } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import Button from '../Button';
import { CornerBackButton } from '../CornerBackButton';
import ImageContainerV2 from '../ImageContainerV2';
import Typography from '../Typography';

export interface IErrorComponentProps {
  /**
   * Called by the corner button. Without it the button is still drawn, so a page with no way back
   * sets `showBackButton` to false.
   */
  handleGoBack?: () => void;
  showBackButton?: boolean;
  /** An empty text hides its line. */
  errorState?: { image?: string; title?: string; subText?: string };
  /** With it the page offers another try. */
  onRetry?: () => void;
}

/** Fills a page whose data can't be had. */
export function ErrorComponent({
  handleGoBack = noop,
  showBackButton = true,
  errorState,
  onRetry,
}: IErrorComponentProps) {
  const styles = useThemedStyleSheet(getStyles);
  // A default steps in only for undefined. With `{ title: '' }` the title stays empty and is
  // filtered out below, while `subText` still gets its default line; with no `errorState` both
  // default lines appear.
  const {
    image,
    title = 'Sorry, Something went wrong!',
    subText = 'Please try again after sometime, we will get back soon!',
  } = errorState ?? {};
  return (
    <View style={styles.page}>
      <View role="alert" aria-live="polite" style={styles.column}>
        <ImageContainerV2 image={image} stylesConfig={{ image: styles.image }} />
        {[title, subText].filter(Boolean).map((line, index) => (
          <Typography key={index} variant="body-base-regular" style={styles.line}>
            {line}
          </Typography>
        ))}
        {onRetry && (
          <Button size="md" style={styles.retry} onPress={() => onRetry()}>
            Try again
          </Button>
        )}
      </View>
      {showBackButton && <CornerBackButton onPress={handleGoBack} />}
    </View>
  );
}

const getStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZE[1], marginHorizontal: SIZE[6] },
    image: { width: 41, height: 41 },
    retry: { alignSelf: 'center', marginTop: SIZE[2] },
    line: { textAlign: 'center', color: COLOR.TEXT.PRIMARY_TEXT },
  });
