import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FormScroll } from '@/lumo/src/components/common/FormScroll';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useIsKeyboardVisible, useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './LoginPage.styles';

export interface ILoginPageProps {
  bannerImage?: string;
  title?: string;
  subtitle?: string;
  /** Stands behind the subtitle. */
  subtitleButton?: ReactNode;
  children?: ReactNode;
}

/** In a window lower than this, banner and keyboard together would hide the fields. */
const ROOM_FOR_BOTH = 720;

/** What the steps of the login have in common. A press beside the fields puts the keyboard away. */
export function LoginPage({ bannerImage, title, subtitle, subtitleButton, children }: ILoginPageProps) {
  const { isKeyboardVisible } = useIsKeyboardVisible();
  const styles = useThemedStyleSheet(generateStyles);
  const { window } = useTheme().DIMENSION;
  return (
    <FormScroll style={styles.page}>
      {(!isKeyboardVisible || window.height >= ROOM_FOR_BOTH) && (
        <OptimizedImage source={{ uri: bannerImage }} viewWidth="FULL" fallback={null} style={styles.banner} />
      )}
      <View style={styles.content}>
        <View style={styles.heading}>
          <Typography role="heading" variant="heading-sm-bold">
            {title}
          </Typography>
          {!!subtitle && (
            <View style={styles.subtitleLine}>
              <Typography variant="body-base-regular" style={styles.subtitle}>
                {subtitle}
              </Typography>
              {subtitleButton}
            </View>
          )}
        </View>
        {children}
      </View>
    </FormScroll>
  );
}
