import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IWalletInfoBannerProp {
  image?: string;
  /** Text with simple markup. */
  infoText?: string;
  /** That page isn't white, so the banner brings its own ground. */
  isShownInFormCart?: boolean;
}

/** A line in a cart about what the wallet can do for the order. */
export function WalletInfoBanner({ image, infoText, isShownInFormCart = false }: IWalletInfoBannerProp) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.banner, isShownInFormCart && styles.ground]}>
      <View style={styles.picture}>
        <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.picture} />
      </View>
      <Typography variant="body-base-light" style={styles.text}>
        <RenderHtml>{infoText}</RenderHtml>
      </Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      marginHorizontal: SIZE[2],
      marginVertical: SIZE[1],
      padding: SIZE[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
    },
    ground: { backgroundColor: COLOR.BACKGROUND[200] },
    picture: { width: SIZE[4], height: SIZE[4] },
    text: { width: '85%', flexShrink: 1, color: COLOR.NEUTRALS.BLACK },
  });
