import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { InitialState } from './badges';
import { circularProgressAndText } from './shape';
import { useShownValue } from './useShownValue';

/** A ring with what it counts written beside it. */
export const CircularProgressAndText = behindShape(circularProgressAndText, CircularProgressAndTextView);

type Props = WidgetProps<typeof circularProgressAndText, object, { progress: { progressValue?: number } }>;

function CircularProgressAndTextView({ text, value = 0, unit = '', config, dynamicState, ...ring }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const shown = useShownValue(value, (ring.progress ?? dynamicState.progress)?.progressValue ?? 0);
  return (
    <View nativeID={ring.nativeId} style={[styles.row, config?.containerStyles]}>
      <InitialState value={shown} maxValue={ring.maxValue} radius={ring.radius} />
      <View style={styles.texts}>
        <Typography variant="body-base-regular" style={config?.textStyles}>
          {text}
        </Typography>
        <Typography variant="body-base-bold" style={config?.progressStyles}>
          {shown + unit}
        </Typography>
      </View>
    </View>
  );
}

CircularProgressAndTextView.context = ['progress'];

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1],
    },
    texts: { flexShrink: 1 },
  });
