import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import DynamicallySelectedPicker, {
  type IDynamicallySelectedPickerProps,
  type IWheelReport,
} from '@/lumo/src/components/common/DynamicallySelectedPicker';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { IAnswerRecord } from '@/stores/form-questions';

import { useHeightConfig } from '../controller/formConfig';
import type { HeightConfig } from './heightConfig';

/** Places in the two lists. */
export interface ISelectedHeight {
  feet: number;
  inches: number;
}

interface IHeightPickerProps {
  state: HeightConfig & { selectedHeightData?: ISelectedHeight };
  actions: {
    onHeightChange?: (selection: readonly IAnswerRecord[]) => void;
    setSelectedHeightData?: (update: (previous: ISelectedHeight) => ISelectedHeight) => void;
  };
}

const SETTLING_TIME = 300;
const FIRST_ENTRIES: ISelectedHeight = { feet: 0, inches: 0 };

function HeightWheel({ onSettle, ...wheel }: IDynamicallySelectedPickerProps & { onSettle: (index: number) => void }) {
  const { SIZE } = useTheme().DLS;
  // A new record for each report, so that every one of them starts the wait anew.
  const [reported, report] = useState<Parameters<IWheelReport>[0]>();
  const settle = useEffectEvent(onSettle);
  useEffect(() => {
    if (!reported) return;
    const timer = setTimeout(() => settle(reported.index), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [reported]);

  return (
    <DynamicallySelectedPicker
      {...wheel}
      width={SIZE[16]}
      renderGradientOverlay={false}
      onScroll={report}
      onScrollBeginDrag={report}
      onScrollEndDrag={report}
      onMomentumScrollBegin={report}
      onMomentumScrollEnd={report}
    />
  );
}

/** The height step. With its lists it has an answer from the moment it shows; without them it has none. */
export function HeightPicker({ state: { selectedHeightData = FIRST_ENTRIES, ...given }, actions }: IHeightPickerProps) {
  const { config, hasFailed, retry } = useHeightConfig(given);
  const { feetOptionsList, inchesOptionList, initialValues, category = 'hair', option = 3 } = config ?? {};
  const styles = useThemedStyleSheet(generateStyles, { category });
  const feet = feetOptionsList?.[selectedHeightData.feet];
  const inches = inchesOptionList?.[selectedHeightData.inches];
  const text = feet && inches && `${feet.value} Feet, ${inches.value} Inches`;

  const answer = useEffectEvent((record: IAnswerRecord) => actions.onHeightChange?.([record]));
  useEffect(() => {
    if (text) answer({ option, text });
  }, [option, text]);

  if (!config) {
    return (
      <View style={styles.notice}>
        {hasFailed ? (
          <>
            <Typography variant="body-base-regular">We could not load the heights.</Typography>
            <Button variant="secondary" size="md" onPress={retry}>
              Try again
            </Button>
          </>
        ) : (
          <ActivityIndicator accessibilityLabel="Loading" />
        )}
      </View>
    );
  }

  return (
    <View style={styles.wheels}>
      <HeightWheel
        accessibilityLabel="Feet"
        items={feetOptionsList}
        initialSelectedIndex={selectedHeightData.feet}
        selectedItemLabel={initialValues?.feetLabel}
        selectedItemLabelStyles={styles.unit}
        onSettle={(index) => actions.setSelectedHeightData?.((previous) => ({ ...previous, feet: index }))}
      />
      <HeightWheel
        accessibilityLabel="Inches"
        items={inchesOptionList}
        initialSelectedIndex={selectedHeightData.inches}
        selectedItemLabel={initialValues?.inchesLabel}
        selectedItemLabelStyles={styles.unit}
        onSettle={(index) => actions.setSelectedHeightData?.((previous) => ({ ...previous, inches: index }))}
      />
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, { category }: { category: string }) =>
  StyleSheet.create({
    wheels: { flexDirection: 'row', justifyContent: 'center' },
    unit: { color: COLOR.CATEGORY(category)[500], marginLeft: SIZE[0.5] },
    notice: { alignItems: 'center', gap: SIZE[1], padding: SIZE[2] },
  });
