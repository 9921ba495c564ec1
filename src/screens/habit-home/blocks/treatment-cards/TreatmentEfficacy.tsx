import { View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import ProgressAnimation from '@/lumo/src/components/common/ProgressAnimation';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { CardFrame, cardStyles, CardText, type ICardActions, TopRow } from './pieces';
import { efficacyCard } from './shapes';

function TreatmentEfficacyView(card: WidgetProps<typeof efficacyCard, ICardActions>) {
  const styles = useThemedStyleSheet(cardStyles);
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  const { widgetHeading, containerStyles, progressBar, errorText, cta } = card;
  const press = () => card.actions.onContainerClick?.(card.containerActions);
  return (
    <CardFrame widgetHeading={widgetHeading} containerStyles={containerStyles} hasButton={!!cta} onCardPress={press}>
      <TopRow image={card.image} icon={card.icon} iconWidth="SMALL" imageTestID="treatmentComplaianceEfficacyImage">
        <CardText variant="tag-bold" testID="treatmentComplaianceEfficacyCardTitle">
          {card.heading}
        </CardText>
        <CardText variant="body-base-regular" testID="treatmentComplaianceEfficacyCardSubTitle">
          {card.text}
        </CardText>
      </TopRow>
      <CardText variant="body-base-regular" testID="treatmentComplaianceEfficacyCardProgressText">
        {card.progressText}
      </CardText>
      <View style={styles.row}>
        <View style={styles.fill}>
          <ProgressAnimation {...progressBar} measures={card.progressText ?? card.heading} />
        </View>
        <CardText variant="body-base-regular" testID="treatmentComplaianceEfficacyCardProgressPercentage">
          {`${progressBar?.value ?? 0}${progressBar?.unit ?? ''}`}
        </CardText>
      </View>
      {errorText && (
        <View style={[styles.row, styles.note]}>
          <OptimizedImage source={{ uri: card.errorIcon }} viewWidth="SMALL" style={styles.icon} />
          <CardText variant="body-base-regular" testID="treatmentComplaianceEfficacyCardErrorText" style={styles.fill}>
            {errorText}
          </CardText>
        </View>
      )}
      {cta && (
        <Button
          size="md"
          fullWidth
          icon={<OptimizedImage source={{ uri: cta.icon }} viewWidth="SMALL" tintColor={WHITE} style={styles.icon} />}
          onPress={press}
        >
          <Typography variant="cta-label-lg" color={WHITE} testID="treatmentComplaianceEfficacyCardCta">
            {cta.label}
          </Typography>
        </Button>
      )}
    </CardFrame>
  );
}
TreatmentEfficacyView.actions = ['onContainerClick'];

/** How well the treatment can work, as the customer keeps to it. */
export const TreatmentEfficacy = behindShape(efficacyCard, TreatmentEfficacyView);
