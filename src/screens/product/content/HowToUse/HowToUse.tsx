import { StyleSheet, View } from 'react-native';

import { address, record, type Shaped, text } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export const howToUse = record({ text, image: address });

/** A note on using a product, with a picture where there is one. */
export function HowToUse({ data }: { data?: Shaped<typeof howToUse> }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.block}>
      <Typography variant="body-base-regular">
        <RenderHtml>{data?.text}</RenderHtml>
      </Typography>
      <OptimizedImage source={{ uri: data?.image }} viewWidth="FULL" style={styles.picture} />
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    block: { gap: SIZE[2], paddingHorizontal: SIZE[2], paddingBottom: SIZE[2] },
    picture: { width: SIZE[41], maxWidth: '100%', height: SIZE[25], borderRadius: BORDER_RADIUS[2] },
  });
