/*
 * Draws a panel with a progress ring on the left and up to three texts on the right. The data's
 * `containerStyles` go into the stylesheet, while the other props feed the ring and the texts.
 * Nothing here works out a percentage: `value`, `maxValue` and `unit` go to the ring as they
 * arrive. The panel takes no press and has no actions.
 */
import { StyleSheet, View } from 'react-native';

import CircularProgressBar from '@/lumo/src/components/common/CircularProgressBar';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, sizeStep, textVariant, useTheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { CardText } from './pieces';
import { type ContainerStyles, progressCard } from './shapes';

/**
 * `containerStyles` is split off because it matters to the stylesheet alone. The heading is used
 * twice, as the ring's `measures` and as the first text. The finished part of the ring is a thin
 * white stroke, SIZE[1], on a wider track, SIZE[3].
 */
function TreatmentProgressView({ containerStyles, ...card }: WidgetProps<typeof progressCard>) {
  const styles = useThemedStyleSheet(generateStyles, { containerStyles });
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <View style={styles.panel}>
      <CircularProgressBar
        measures={card.heading}
        value={card.value}
        maxValue={card.maxValue}
        valueSuffix={card.unit}
        radius={SIZE[6]}
        progressValueColor={COLOR.NEUTRALS.WHITE}
        progressValueStyle={styles.value}
        activeStrokeColor={COLOR.NEUTRALS.WHITE}
        activeStrokeWidth={SIZE[1]}
        inActiveStrokeColor={COLOR.PRIMARY[500]}
        inActiveStrokeOpacity={1}
        inActiveStrokeWidth={SIZE[3]}
        circleBackgroundColor={COLOR.PRIMARY[400]}
      />
      <View style={styles.texts}>
        <CardText variant="subheading-bold">{card.heading}</CardText>
        <CardText variant="tag-regular">{card.subText}</CardText>
        <CardText variant="body-base-bold" color={COLOR.TEXT.BRAND_TEXT}>
          {card.footer}
        </CardText>
      </View>
    </View>
  );
}

/** How much of the treatment is done, as a ring. */
export const TreatmentProgress = behindShape(progressCard, TreatmentProgressView);

/**
 * The defaults apply to undefined values only. With `{ width: 300 }` the panel is 300 wide, but
 * never wider than its parent, and keeps the PRIMARY[100] background; with no styles at all it
 * fills the parent. The number in the ring borrows family and size from 'subheading-bold', the
 * variant of the heading beside it, so the two match.
 */
function generateStyles(theme: ITheme, { containerStyles = {} }: { containerStyles?: ContainerStyles }) {
  const { COLOR, SIZE } = theme.DLS;
  const { width = '100%', backgroundColor = COLOR.PRIMARY[100], marginTop } = containerStyles;
  const { fontFamily, fontSize } = textVariant(theme, 'subheading-bold');
  return StyleSheet.create({
    panel: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[4],
      width,
      maxWidth: '100%',
      marginTop: sizeStep(theme, marginTop, 3),
      padding: SIZE[2],
      borderTopLeftRadius: SIZE[2],
      borderTopRightRadius: SIZE[2],
      backgroundColor,
    },
    value: { fontFamily, fontSize },
    texts: { flex: 1, gap: SIZE[0.5] },
  });
}
