/*
 * Lays out a step of the login: a banner, then a centred column with the title, an optional
 * subtitle line and whatever the step passes as children. Nothing is kept here, so a step changes
 * the page only through its props. The banner is a component of its own and takes its styles from
 * the same generator as the page.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FormScroll } from '@/lumo/src/components/common/FormScroll';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateAuthStyles } from './LoginPage.styles';

export interface ILoginPageProps {
  bannerImage?: string;
  title?: string;
  /**
   * When this is missing or empty the whole line is left out, and `subtitleButton` with it,
   * because the button is rendered inside the same condition.
   */
  subtitle?: string;
  /** Stands behind the subtitle. */
  subtitleButton?: ReactNode;
  children?: ReactNode;
}

export function TopBanner({ bannerImage }: Pick<ILoginPageProps, 'bannerImage'>) {
  const styles = useThemedStyleSheet(generateAuthStyles);
  return <OptimizedImage source={{ uri: bannerImage }} viewWidth="FULL" style={styles.banner} />;
}

/** What the steps of the login have in common. A press beside the fields puts the keyboard away. */
export function LoginPage({ bannerImage, title, subtitle, subtitleButton, children }: ILoginPageProps) {
  const styles = useThemedStyleSheet(generateAuthStyles);
  return (
    <FormScroll style={styles.page}>
      <TopBanner bannerImage={bannerImage} />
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
