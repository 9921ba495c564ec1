/*
 * Stacks a picture, a title and a subtitle in the middle of one page of the walkthrough. Without a
 * url OptimizedImage draws nothing, and the two texts stand alone.
 */
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';

export interface ICarousalCardProps {
  url?: string;
  title?: string;
  subtitle?: string;
}

export function CarousalCard({ url, title, subtitle }: ICarousalCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.card}>
      <OptimizedImage source={{ uri: url }} viewWidth="FULL" resizeMode="contain" style={styles.picture} />
      <Typography variant="heading-md-bold" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="subheading-regular" style={styles.subtitle}>
        {subtitle}
      </Typography>
    </View>
  );
}

/**
 * The card must stay exactly as wide as the window: OnboardingScreens divides the scroll offset by
 * that width to find the card in view. The picture is a square inside it, 300 wide in a window of
 * 390.
 */
const generateStyles = ({ DIMENSION: { window }, DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      width: window.width,
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1],
      padding: SIZE[2],
    },
    picture: { width: window.width / 1.3, height: window.width / 1.3 },
    title: { textAlign: 'center' },
    subtitle: { textAlign: 'center', opacity: 0.4 },
  });
