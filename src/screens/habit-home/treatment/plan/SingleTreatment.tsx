/*
 * Lays out a plan's card from top to bottom: progress, the treatment with its prescription tag,
 * then products, price and buttons. What has no data is left out, so a sparse plan gives a shorter
 * card. The component has no state and sends no request; it just divides the card's data among its
 * parts.
 */
import { StyleSheet, View } from 'react-native';

import ImageContainerV2 from '@/lumo/src/components/common/ImageContainerV2';
import ProgressAnimation from '@/lumo/src/components/common/ProgressAnimation';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { Pricing } from '@/shared/report/Pricing';
import { TreatmentRecommendationProduct } from '@/shared/report/TreatmentRecommendationProduct';

import { filled } from '../../page/pageRequests';
import type { TreatmentCardData } from './shape';
import { TreatmentButtons } from './TreatmentButtons';

/**
 * The fields of the card data are props themselves, so a caller can spread a card straight onto
 * the component.
 */
interface Props extends TreatmentCardData {
  /** The prescription's tag shows even without a label. */
  keepsEmptyTag?: boolean;
}

/** What a plan's card says: how far the customer is, the treatment, its products and price, and the buttons. */
export function SingleTreatment({ treatment, prescription, treatmentPlan, cta = [], keepsEmptyTag = false }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { ERROR, SUCCESS, TEXT } = useTheme().DLS.COLOR;
  // A card without a treatmentPlan reads as an empty one, with no progress, products or price.
  const { treatmentProgress: progress, breakdownProducts = [], pricingAfterDiscount } = treatmentPlan ?? {};
  // The progress value is taken as a percentage: 40 is written as 40% and goes to the bar
  // unchanged. The tag sits inside the treatment block, so keepsEmptyTag has no effect without a
  // treatment. Products are keyed by their place, so two equal ones don't clash. The buttons test
  // cta.length > 0 because a bare 0 would be drawn as text, which React Native refuses outside a
  // Text.
  return (
    <>
      {progress && (
        <View style={styles.progress}>
          <View style={styles.progressTexts}>
            <Typography variant="tag-regular" color={SUCCESS[500]} style={styles.fill}>
              {progress.text}
            </Typography>
            <Typography variant="tag-bold" color={SUCCESS[500]}>{`${progress.value}%`}</Typography>
          </View>
          <ProgressAnimation
            type="static"
            measures={progress.text}
            value={progress.value}
            barColor={SUCCESS[500]}
            backGroundColor={SUCCESS[200]}
          />
        </View>
      )}
      {filled(treatment) && (
        <View style={styles.treatment}>
          <View style={styles.treatmentRow}>
            <ImageContainerV2 image={treatment?.image} stylesConfig={{ width: 6, height: 6 }} />
            <View style={styles.fill}>
              <Typography variant="body-base-bold">{treatment?.label}</Typography>
              <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
                {treatment?.text}
              </Typography>
            </View>
          </View>
          {(keepsEmptyTag || prescription?.label) && (
            <View testID="prescription-tag" style={styles.tag}>
              <Typography variant="x-small" color={ERROR[500]}>
                {prescription?.label}
              </Typography>
            </View>
          )}
        </View>
      )}
      <View style={styles.offer}>
        {breakdownProducts.map((product, place) => (
          <TreatmentRecommendationProduct key={place} product={product} />
        ))}
        {filled(pricingAfterDiscount) && <Pricing {...pricingAfterDiscount} />}
        {cta.length > 0 && <TreatmentButtons cta={cta} />}
      </View>
    </>
  );
}

/**
 * fill lets a text take the width that its neighbour in the row leaves, which pushes the
 * percentage to the far end. The tag's alignSelf keeps it as narrow as its label, where a column
 * would otherwise stretch it to the full width.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    fill: { flex: 1 },
    progress: { gap: SIZE[1], padding: SIZE[2], backgroundColor: COLOR.SUCCESS[100] },
    progressTexts: { flexDirection: 'row', gap: SIZE[1] },
    treatment: { gap: SIZE[1], padding: SIZE[2], backgroundColor: COLOR.PRIMARY[100] },
    treatmentRow: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    tag: {
      alignSelf: 'flex-start',
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.25],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    offer: { gap: SIZE[2], padding: SIZE[2], backgroundColor: COLOR.NEUTRALS.WHITE },
  });
