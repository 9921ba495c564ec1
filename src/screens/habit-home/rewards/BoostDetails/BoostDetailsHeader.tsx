import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { BoostDetailsPageData } from './boostDetailsRequest';
import { generateStyles } from './styles';

export function BoostDetailsHeader({ boost }: Pick<BoostDetailsPageData, 'boost'>) {
  const styles = useThemedStyleSheet(generateStyles);
  const { startColor = '#FFD699', endColor = '#F5F5F5' } = boost?.gradient ?? {};
  return (
    <LinearGradient colors={[startColor, endColor]} style={styles.header}>
      <OptimizedImage source={{ uri: boost?.icon }} viewWidth="SMALL" style={styles.icon} />
      <View style={styles.titles}>
        <Typography accessibilityRole="header" variant="subheading-bold">
          <RenderHtml>{boost?.title}</RenderHtml>
        </Typography>
        <Typography variant="tag-regular">
          <RenderHtml>{boost?.subtitle}</RenderHtml>
        </Typography>
      </View>
    </LinearGradient>
  );
}
