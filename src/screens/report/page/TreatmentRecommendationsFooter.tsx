import { View } from 'react-native';

import { useAppActions } from '@/actions';
import { mediaUrl } from '@/config/origins';
import SwipeRail from '@/lumo/src/components/common/SwipeRail';
import Button from '@/lumo/src/components/core/Button';
import Typography, { TypographyVariants } from '@/lumo/src/components/core/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { useTreatmentRecommendationsStore } from '../report-widgets/useTreatmentRecommendationsStore';
import { footerOffer } from './footerOffer';
import { stylesGenerator } from './styles';

const THUMB = { uri: mediaUrl('misc/others/swipe-button_49dgx4.json?tr=w-100') };
/** In per cent of the rail. */
const FULL_SWIPE = 85;

function TreatmentRecommendationLottie() {
  const styles = useThemedStyleSheet(stylesGenerator);
  return (
    <View style={styles.thumb}>
      <AnimationPlayer source={THUMB} autoPlay loop speed={1} style={styles.thumbAnimation} />
    </View>
  );
}

/** Claims the kit discount of the plan in view, and then leads to the plan. */
export function TreatmentRecommendationsFooter() {
  const styles = useThemedStyleSheet(stylesGenerator);
  const { PRIMARY } = useTheme().DLS.COLOR;
  const { data, discountClaimed, setDiscountClaimed } = useTreatmentRecommendationsStore();
  const { handleAppAction } = useAppActions();
  if (!data) return null;
  const { control, label = '', nudge } = footerOffer(data, discountClaimed);

  const claim = () => {
    analytics.trigger(EVENT_MAP.SELF_ASSESSMENT_DISCOUNT_CLAIMED, {});
    setDiscountClaimed(true);
  };

  const proceed = () => {
    const cta = data.primaryAction?.primaryCta;
    const actionData = cta?.data?.appNavigationData;
    if (!cta?.action || !actionData) return;
    analytics.trigger(EVENT_MAP.SELF_ASSESSMENT_DISCOUNT_PROCEED, { label: cta.label });
    void handleAppAction({ action: cta.action, actionData });
  };

  return (
    <View>
      {!!nudge && (
        <Typography variant={TypographyVariants.X_SMALL} style={styles.nudge}>
          {nudge}
        </Typography>
      )}
      {control && (
        <View style={styles.control}>
          {control === 'swipe' ? (
            <SwipeRail
              title={label}
              threshold={FULL_SWIPE}
              color={PRIMARY[500]}
              Thumb={TreatmentRecommendationLottie}
              onSwiped={claim}
            />
          ) : (
            <Button
              label={label}
              variant="primary"
              size="large"
              fullWidth
              onPress={control === 'proceed' ? proceed : claim}
            />
          )}
        </View>
      )}
    </View>
  );
}
