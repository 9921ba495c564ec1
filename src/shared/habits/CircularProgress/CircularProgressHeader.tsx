import { StyleSheet, View } from 'react-native';

import { useIsUnderWay } from '@/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { ICtaPress, IHabitTasksCount } from '@/widgets/actions';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { InitialState } from './badges';
import { circularProgressHeader } from './shape';
import { useShownValue } from './useShownValue';

/** Heads the day's tasks: how many are left, and a ring of how far the customer is. */
export const CircularProgressHeader = behindShape(circularProgressHeader, CircularProgressHeaderView);

type Props = WidgetProps<
  typeof circularProgressHeader,
  { onProgressClick: (press: ICtaPress) => unknown },
  { tasksProgress: Partial<IHabitTasksCount> }
>;

function CircularProgressHeaderView({ actions, dynamicState, ...header }: Props) {
  const { text, subText, value = 0, maxValue = 100, config, circularProgressBarNativeIds: nativeIds } = header;
  const styles = useThemedStyleSheet(generateStyles);
  const { ERROR, NEUTRALS, SUCCESS, TEXT } = useTheme().DLS.COLOR;
  const { pendingTask = 0, progressValue = 0 } = header.tasksProgress ?? dynamicState.tasksProgress ?? {};
  // 0 means that nothing was counted since the page was loaded.
  const shown = useShownValue(value, progressValue || value);

  const isAllDone = value === maxValue || progressValue === maxValue;
  const [line, color] = isAllDone
    ? [header.tasksCompletedText, header.completedTextColor ?? SUCCESS[500]]
    : [pendingTask > 0 ? `${pendingTask} tasks pending` : subText, header.subTextColor ?? ERROR[500]];
  const { icon, action, actionData, analyticsData } = (isAllDone ? header.success : header) ?? {};
  const isBusy = useIsUnderWay({ action, actionData });
  const press = action
    ? {
        'aria-busy': isBusy,
        onPress: () => actions.onProgressClick?.({ onClickEventData: { action, actionData, analyticsData } }),
      }
    : { disabled: true };

  return (
    <View style={[styles.header, config?.containerStyles]}>
      <View style={styles.texts}>
        {text && (
          <Typography variant="heading-sm-bold" color={header.textColor ?? TEXT.BRAND_TEXT} style={config?.textStyles}>
            {text}
          </Typography>
        )}
        {subText && (
          <CustomPressable nativeID={nativeIds?.subText} hitSlop={8} style={styles.line} {...press}>
            <Typography variant="body-base-bold" color={color} style={config?.subTextStyles}>
              {line}
            </Typography>
            <OptimizedImage
              source={{ uri: icon }}
              viewWidth="SMALL"
              resizeMode="contain"
              tintColor={color}
              style={[styles.icon, config?.iconStyles]}
            />
          </CustomPressable>
        )}
      </View>
      {header.showProgressIndicator && (
        <CustomPressable
          nativeID={nativeIds?.progress}
          accessibilityLabel={`Progress: ${shown}${header.unit ?? ''}`}
          {...press}
        >
          <InitialState
            value={shown}
            maxValue={maxValue}
            radius={header.radius ?? 32}
            valueSuffix={header.unit}
            progressValueColor={header.progressValueColor ?? NEUTRALS.BLACK}
            progressValueStyle={config?.progressValueStyle}
          />
        </CustomPressable>
      )}
    </View>
  );
}

CircularProgressHeaderView.context = ['tasksProgress'];
CircularProgressHeaderView.actions = ['onProgressClick'];

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[2],
      paddingHorizontal: SIZE[2],
      paddingTop: SIZE[2],
    },
    texts: { flex: 1, alignItems: 'flex-start', gap: SIZE[0.5] },
    line: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    icon: { width: SIZE[1], height: SIZE[2] },
  });
