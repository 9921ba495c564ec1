import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { animationUrl } from '@/config/origins';
import { filledText, needed, record } from '@/core/shape';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';
import { Pricing } from '@/shared/report/Pricing';
import { behindShape, useScreenContext, type WidgetProps } from '@/widgets/runtime';

import { Badge } from './Badge';
import { treatmentRecommendations } from './shapes';
import { TreatmentRecommendationGroups } from './TreatmentRecommendationGroups';
import { useDiscountClaim } from './useDiscountClaim';
import { useTreatmentRecommendationsStore } from './useTreatmentRecommendationsStore';

const widget = record({
  widgetData: needed(treatmentRecommendations),
  widgetProps: record({ identifier: filledText, id: filledText }),
});

const BURST = `${animationUrl('bursting-cloud')}?tr=w-100`;

/** The products of a treatment plan and its price. The report's footer claims the discount, and sells the plan. */
export const TreatmentRecommendations = behindShape(widget, TreatmentRecommendationsView);

function TreatmentRecommendationsView({ widgetData, widgetProps }: WidgetProps<typeof widget>) {
  const { title, badge, pricingBeforeDiscount: before, pricingAfterDiscount: after } = widgetData;
  const { stickyFooterData = null, resetDataOnBlur } = widgetData;
  const styles = useThemedStyleSheet(generateStyles);
  const { setData, resetData } = useTreatmentRecommendationsStore();
  const { handleScrollToASection } = useScreenContext().actions as { handleScrollToASection?: (key?: string) => void };
  const { discountClaimed, collapsed, showsBurst } = useDiscountClaim(() =>
    handleScrollToASection?.(widgetProps?.identifier ?? widgetProps?.id),
  );

  useFocusEffect(useCallback(() => setData(stickyFooterData), [setData, stickyFooterData]));
  useFocusEffect(useCallback(() => (resetDataOnBlur ? resetData : undefined), [resetData, resetDataOnBlur]));

  return (
    <View style={styles.widget}>
      <View style={styles.header}>
        <Typography variant="subheading-bold" style={styles.title} testID="treatmentRecommendationsTitle">
          {title}
        </Typography>
        <Badge badge={badge} />
      </View>
      <TreatmentRecommendationGroups
        recommendationGroups={widgetData.recommendationGroups}
        collapsed={collapsed}
        showProductPreviewBottomSheet={widgetData.showProductPreviewBottomSheet}
      />
      {!!before?.amount && (
        <View>
          {discountClaimed && after ? <Pricing {...after} /> : <Pricing label={before.label} amount={before.amount} />}
          {showsBurst && (
            <View style={styles.overPrice}>
              <AnimationPlayer
                source={{ uri: stickyFooterData?.discountAnimation ?? BURST }}
                autoPlay
                loop={false}
                style={styles.burst}
              />
            </View>
          )}
        </View>
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    widget: { padding: SIZE[2], paddingTop: SIZE[3], backgroundColor: COLOR.BACKGROUND[500] },
    header: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], marginBottom: SIZE[2] },
    title: { flex: 1 },
    overPrice: { position: 'absolute', top: -SIZE[2.5], right: SIZE[5], pointerEvents: 'none' },
    burst: { width: SIZE[12.5], height: SIZE[12.5] },
  });
