import { StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { canTrackSteps, NOT_AVAILABLE } from './syncSteps';
import { useAppleHealthPermissions } from './useAppleHealthPermissions';

/** Says why the app would like to read the customer's steps, before the phone asks. */
export function AppleHealthPermissions() {
  const styles = useThemedStyleSheet(generateStyles);
  const [{ pageData, isLoading, isRookConfigurationReady, isConnecting }, { handleCTA, tryAgain }] =
    useAppleHealthPermissions();
  if (!isRookConfigurationReady || !canTrackSteps()) {
    return <ErrorComponent showBackButton={false} errorState={{ title: NOT_AVAILABLE, subText: '' }} />;
  }
  if (isLoading) return <AppleHealthPermissionsAppshell />;
  if (!pageData) return <ErrorComponent showBackButton={false} onRetry={tryAgain} />;
  return (
    <View style={styles.page}>
      <View style={styles.story}>
        <OptimizedImage
          source={{ uri: pageData.topBanner }}
          viewWidth="FULL"
          resizeMode="contain"
          style={styles.picture}
        />
        <Typography variant="heading-sm-bold" role="heading" style={styles.centred}>
          {pageData.title}
        </Typography>
        <Typography variant="body-base-regular" style={styles.centred}>
          {pageData.subtitle}
        </Typography>
      </View>
      <Button fullWidth disabled={isConnecting} onPress={handleCTA}>
        {pageData.ctaText}
      </Button>
    </View>
  );
}

function AppleHealthPermissionsAppshell() {
  const styles = useThemedStyleSheet(generateStyles);
  const { SIZE } = useTheme().DLS;
  return (
    <View testID="health-permissions-skeleton" style={styles.page}>
      <View style={styles.story}>
        <SkeletonBone width={SIZE[32]} height={SIZE[32]} style={styles.bone} />
        <SkeletonBone width={SIZE[38]} height={SIZE[5]} style={styles.bone} />
        <SkeletonBone width={SIZE[36]} height={SIZE[7]} style={styles.bone} />
      </View>
      <SkeletonBone width="100%" height={SIZE[7]} style={styles.bone} />
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, padding: SIZE[2], backgroundColor: COLOR.BACKGROUND[500] },
    story: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZE[2] },
    picture: { flexShrink: 1, width: SIZE[32], height: SIZE[32] },
    centred: { maxWidth: SIZE[50], textAlign: 'center' },
    bone: { borderRadius: BORDER_RADIUS[2] },
  });
