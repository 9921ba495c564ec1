import { StyleSheet, View } from 'react-native';

import { useEventSwitch, useIsUnderWay } from '@/actions';
import { logError } from '@/core/errors/logError';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { DEFAULT_WIDGET, triggerAllAnalyticsEvents } from '@/utils/analytics';

import type { TreatmentCta } from './shape';

export function TreatmentButtons({ cta }: { cta: readonly TreatmentCta[] }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.row}>
      {cta.map((entry, place) => (
        <TreatmentButton key={place} {...entry} />
      ))}
    </View>
  );
}

function TreatmentButton({ text, variant, link, analyticsData }: TreatmentCta) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const { onEventSwitch } = useEventSwitch();
  const { action = '', appNavigationData: actionData } = link ?? {};
  const isBusy = useIsUnderWay({ action, actionData });
  const isOutlined = variant === 'PRIMARY';

  function press(): void {
    const { eventName, properties = {} } = analyticsData ?? {};
    if (eventName) triggerAllAnalyticsEvents(eventName, properties, DEFAULT_WIDGET);
    onEventSwitch(action, { ...actionData }).catch(logError);
  }

  return (
    <CustomPressable
      aria-busy={isBusy}
      testID={isOutlined ? 'treatmentPlanProductViewDetailsCta' : 'treatmentPlanProductBuyTreatmentCta'}
      style={[styles.button, !isOutlined && styles.filled]}
      onPress={press}
    >
      <Typography variant="cta-label-sm" color={isOutlined ? PRIMARY[500] : NEUTRALS.WHITE} style={styles.label}>
        {text}
      </Typography>
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: SIZE[1] },
    button: {
      flex: 1,
      justifyContent: 'center',
      minHeight: SIZE[6],
      padding: SIZE[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
      borderRadius: BORDER_RADIUS[1],
    },
    filled: { backgroundColor: COLOR.PRIMARY[500] },
    label: { textAlign: 'center' },
  });
