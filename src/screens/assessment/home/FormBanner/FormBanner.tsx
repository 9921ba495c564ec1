/*
 * Draws the top banner of the self-assessment home page: an image that fills the block, a dark
 * shade over it and two centred texts at the bottom. The texts and the image address come from the
 * page data.
 */
import isEmpty from 'es-toolkit/compat/isEmpty';
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, mappedSizesInNumber } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

import type { ISections } from '../selfAssessmentPage';

export function FormBanner({ state }: { state: ISections['banner'] }) {
  const styles = useThemedStyleSheet(generateStyles);
  // The section may be missing, and this line runs before the check for that, so it needs the
  // empty object.
  const { imageMobile, title, subtitle } = state ?? {};
  if (isEmpty(state)) return null;
  return (
    <View style={styles.banner}>
      <OptimizedImage source={{ uri: imageMobile }} viewWidth="FULL" style={StyleSheet.absoluteFill} />
      <View style={styles.shade}>
        <Typography variant="subheading-regular" style={styles.text}>
          {title}
        </Typography>
        <Typography variant="heading-md-bold" role="heading" style={styles.text}>
          {subtitle}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The height is fixed here because the image is laid out absolutely and gives the block none.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    banner: { height: SIZE[29] },
    shade: {
      flex: 1,
      justifyContent: 'flex-end',
      paddingHorizontal: SIZE[2],
      paddingBottom: mappedSizesInNumber(18),
      backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.4),
    },
    text: { color: COLOR.NEUTRALS.WHITE, textAlign: 'center' },
  });
