import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { ICartTrustmarker } from '@/stores/cart';
import { LazyLoadSkelton } from '@/widgets/runtime';

import { Wave } from './Wave';

interface ICartTrustMarkersProps {
  isLoading?: boolean;
  state?: ICartTrustmarker;
}

/** The reasons to trust the shop, at the foot of the cart. */
export function CartTrustMarkers({ isLoading = false, state = {} }: ICartTrustMarkersProps) {
  const { displayText, icon, trustmarkers } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { DIMENSION, DLS } = useTheme();
  if (isLoading) return <LazyLoadSkelton />;
  if (!trustmarkers?.length) return null;

  return (
    <View style={styles.foot}>
      {/* On a phone it is cut off, so that its notches keep their shape. */}
      <Wave fillColor={DLS.COLOR.BACKGROUND[100]} width={Math.max(1080, DIMENSION.window.width)} />
      <View style={styles.block}>
        <View style={styles.topRow}>
          <Typography variant="subheading-regular" style={styles.claim}>
            {displayText}
          </Typography>
          <OptimizedImage source={{ uri: icon }} viewWidth="THIRD" resizeMode="contain" style={styles.icon} />
        </View>
        <View style={styles.markers}>
          {trustmarkers.map(({ id = '', image, text }, index) => (
            <View key={`${id}-${index}`} style={styles.marker}>
              <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.picture} />
              <Typography variant="x-small" style={styles.caption}>
                {text}
              </Typography>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    foot: { overflow: 'hidden', marginTop: SIZE[2] },
    block: { gap: SIZE[2], paddingHorizontal: SIZE[2], paddingBottom: SIZE[3], backgroundColor: COLOR.BACKGROUND[100] },
    topRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    claim: { maxWidth: '65%', color: COLOR.TEXT.BRAND_TEXT },
    icon: { width: SIZE[7], height: SIZE[7] },
    markers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', rowGap: SIZE[2] },
    marker: { alignItems: 'center', gap: SIZE[0.5], width: '30%' },
    picture: { width: SIZE[5], height: SIZE[5] },
    caption: { color: COLOR.TEXT.SECONDARY_TEXT, textAlign: 'center' },
  });
