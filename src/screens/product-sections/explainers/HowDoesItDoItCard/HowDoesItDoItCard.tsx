import { StyleSheet, Text, View } from 'react-native';

import { pxToNumber } from '@/core/layout/pxToNumber';
import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { softShadow } from '../../cardLooks';
import type { howDoesItDoItCard } from './shape';
import { getFontSize, getImageSize } from './sizes';

export type IHowDoesItDoItCardProps = Shaped<typeof howDoesItDoItCard>;

/** One of the ways in which a product works. */
export function HowDoesItDoItCard({ background, topImage, title, description }: IHowDoesItDoItCardProps) {
  const styles = useThemedStyleSheet(generateStyles, {
    backgroundColor: background?.color,
    fontSize: getFontSize(title?.fontSize ?? 'MEDIUM'),
    color: title?.color,
    descriptionColor: description?.color,
  });
  return (
    <View style={styles.card}>
      <OptimizedImage
        source={{ uri: background?.overlayImage }}
        viewWidth="THIRD"
        resizeMode="contain"
        style={styles.overlay}
      />
      <OptimizedImage
        testID="howDoesItWorkIcon"
        source={{ uri: topImage?.image }}
        viewWidth="SMALL"
        style={[styles.icon, getImageSize(topImage?.size)]}
      />
      <Text testID="howDoesItWorkTitleText" allowFontScaling={false} style={styles.title}>
        {title?.text}
      </Text>
      <Typography testID="howDoesItWorkSubTitleText" variant="body-base-light" style={styles.description}>
        <RenderHtml>{description?.text}</RenderHtml>
      </Typography>
    </View>
  );
}

HowDoesItDoItCard.context = ['index'];
HowDoesItDoItCard.actions = ['onComponentInView'];

interface ILook {
  backgroundColor?: string;
  fontSize: string;
  color?: string;
  descriptionColor?: string;
}

function generateStyles(theme: ITheme, { backgroundColor, fontSize, color, descriptionColor }: ILook) {
  const { BORDER_RADIUS, COLOR, SIZE, TYPOGRAPHY } = theme.DLS;
  const { fontFamily, lineHeight } = TYPOGRAPHY.VARIANTS['subheading-bold'];
  return StyleSheet.create({
    card: {
      ...softShadow(theme),
      flexGrow: 1,
      margin: SIZE[1],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      overflow: 'hidden',
      backgroundColor: backgroundColor ?? COLOR.SUCCESS[500],
    },
    overlay: {
      position: 'absolute',
      top: -30,
      right: -20,
      width: SIZE[19],
      height: SIZE[19],
      borderRadius: BORDER_RADIUS[2],
    },
    icon: { marginBottom: SIZE[2], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.BACKGROUND[200] },
    title: { fontFamily, lineHeight, fontSize: pxToNumber(fontSize), color: color ?? COLOR.NEUTRALS.WHITE },
    description: { marginTop: SIZE[0.25], color: descriptionColor ?? COLOR.NEUTRALS.WHITE },
  });
}
