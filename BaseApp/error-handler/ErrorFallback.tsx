import { useEffect } from 'react';
import { Image, View } from 'react-native';

import { getCurrentBrand } from '@/config/brand';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { getBrandTheme, LUMOThemeProvider } from '@/lumo/src/theme';
import { useAppLaunchStore } from '@/navigation/state';

import { generateStyles } from './ErrorFallback.styles';
import { onRefreshButtonClicked } from './reports';

const ERROR_CONE: number = require('./error_cone.png');

const PAGE_DATA = {
  TITLE: 'Oops, something went wrong',
  SUBTITLE:
    'This should not have happened. Please refresh the app using the button below Rest assured, we will investigate and fix this.',
  CTA_LABEL: 'Refresh App',
};

interface IErrorFallbackProps {
  error: unknown;
  /** Builds the failed views afresh. */
  resetErrorBoundary: () => void;
}

function CrashScreen({ error, resetErrorBoundary }: IErrorFallbackProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // A crash before the first screen would stay hidden behind it.
  useEffect(() => useAppLaunchStore.getState().setShowRootAppShell(false), []);

  function refresh() {
    resetErrorBoundary();
    onRefreshButtonClicked(error);
  }

  return (
    <View style={styles.screen}>
      <Image source={ERROR_CONE} style={styles.picture} />
      <Typography variant="heading-sm-bold" style={styles.title}>
        {PAGE_DATA.TITLE}
      </Typography>
      <Typography variant="tag-regular" style={styles.subtitle}>
        {PAGE_DATA.SUBTITLE}
      </Typography>
      <CustomPressable hitSlop={8} style={styles.button} onPress={refresh}>
        <Typography variant="cta-label-sm" style={styles.label}>
          {PAGE_DATA.CTA_LABEL}
        </Typography>
      </CustomPressable>
    </View>
  );
}

/** Takes theme and texts from the build alone: whatever the back end sent may have caused the crash. */
export function ErrorFallback(props: IErrorFallbackProps) {
  return (
    <LUMOThemeProvider theme={getBrandTheme(getCurrentBrand()).LIGHT_THEME}>
      <CrashScreen {...props} />
    </LUMOThemeProvider>
  );
}
