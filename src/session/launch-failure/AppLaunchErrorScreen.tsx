/*
 * Renders the failure page and leaves to useFailureReport both the event and the decision whether
 * there is a page to see. Reason and block go to that hook and aren't displayed; title, subtitle
 * and button come from the caller or from defaults. The page itself retries nothing: a press only
 * calls the caller's handler.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './AppLaunchErrorScreen.styles';
import { PageErrorPicture } from './PageErrorPicture';
import { useFailureReport } from './useFailureReport';

export interface IAppLaunchErrorScreenProps {
  title?: string;
  /** "<br/>" breaks the line. */
  subtitle?: string;
  /**
   * The result of onPress isn't awaited, so a handler that returns a promise has to deal with its
   * own failures.
   */
  cta?: { label?: string; onPress?: () => unknown };
  /** What failed and why, for the report. */
  failureBlock?: string;
  /**
   * More than a label: the text of NETWORK_ERRORS[401] makes the hook look for a stored login and,
   * if it may, restart the app without it.
   */
  failureReason?: string;
}

/** Stands in for the app, or for a screen whose content can't be loaded. */
export function AppLaunchErrorScreen({
  title = 'No connection',
  subtitle = 'please check your internet connectivity and try again',
  cta: { label = 'Retry', onPress } = {},
  failureReason = 'UNKNOWN',
  failureBlock = 'UNKNOWN',
}: IAppLaunchErrorScreenProps) {
  const { COLOR } = useTheme().DLS;
  const styles = useThemedStyleSheet(generateStyles);
  // Nothing sets this back to false, so the spinner stays until the page is unmounted.
  const [isPressed, setIsPressed] = useState(false);
  const { isPageShown } = useFailureReport(failureReason, failureBlock);

  // A refused launch starts here, blank, until the hook knows whether a restart will follow.
  // Otherwise the page would flash up just before it.
  if (!isPageShown) return <View style={styles.page} />;
  return (
    <View style={styles.page}>
      <PageErrorPicture />
      <Typography variant="heading-md-bold" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="subheading-regular" style={styles.subtitle}>
        {subtitle.replaceAll('<br/>', '\n')}
      </Typography>
      <CustomPressable
        accessibilityLabel={label}
        accessibilityState={{ busy: isPressed }}
        style={styles.button}
        onPress={() => {
          setIsPressed(true);
          onPress?.();
        }}
      >
        {isPressed ? (
          <ActivityIndicator accessibilityLabel="Loading" color={COLOR.PRIMARY[500]} />
        ) : (
          <Typography variant="cta-label-lg" color={COLOR.PRIMARY[500]}>
            {label}
          </Typography>
        )}
      </CustomPressable>
    </View>
  );
}
