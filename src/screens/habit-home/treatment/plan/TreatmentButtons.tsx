import { StyleSheet, View } from 'react-native';

import { useEventSwitch } from '@/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { useCartStore } from '@/stores/cart';
import { DEFAULT_WIDGET, triggerAllAnalyticsEvents } from '@/utils/analytics';
import { useOwnTasks } from '@/widgets/actions';

import type { TreatmentCta } from './shape';

export function TreatmentButtons({ cta }: { cta: readonly TreatmentCta[] }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const { onEventSwitch } = useEventSwitch();
  const tasks = useOwnTasks();

  function handleCtaClick({ link, analyticsData }: TreatmentCta): void {
    const { action = '', appNavigationData } = link ?? {};
    // The switch waits for a call, but not for a change of the cart.
    if (tasks.isBusyNow() || (action.startsWith('ADD_TO_CART') && useCartStore.getState().isCartUpdating)) return;
    const { eventName, properties = {} } = analyticsData ?? {};
    if (eventName) triggerAllAnalyticsEvents(eventName, properties, DEFAULT_WIDGET);
    tasks.waitFor(onEventSwitch(action, { ...appNavigationData }));
  }

  return (
    <View style={styles.row}>
      {cta.map((entry, place) => {
        const isOutlined = entry.variant === 'PRIMARY';
        return (
          <CustomPressable
            key={place}
            testID={isOutlined ? 'treatmentPlanProductViewDetailsCta' : 'treatmentPlanProductBuyTreatmentCta'}
            style={[styles.button, !isOutlined && styles.filled]}
            onPress={() => handleCtaClick(entry)}
          >
            <Typography variant="cta-label-sm" color={isOutlined ? PRIMARY[500] : NEUTRALS.WHITE} style={styles.label}>
              {entry.text}
            </Typography>
          </CustomPressable>
        );
      })}
    </View>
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
