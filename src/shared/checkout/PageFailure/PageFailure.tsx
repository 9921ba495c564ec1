import { ScrollView, StyleSheet } from 'react-native';

import { defaultAppConfig, useAppConfig } from '@/config/appConfig';
import FallBackScreen from '@/lumo/src/components/common/FallBackScreen';

/** Stands in for a page on the way to the payment that couldn't be had. */
export function PageFailure({ onRetry }: { onRetry?: () => void }) {
  const { title, subtitle, image, ctaLabel } = { ...defaultAppConfig.pageError, ...useAppConfig()?.pageError };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <FallBackScreen image={image} title={title} text={subtitle} CTAlabel={ctaLabel} actions={{ onClick: onRetry }} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
