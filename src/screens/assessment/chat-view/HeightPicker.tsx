import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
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

export interface IHeightWheels {
  /** Hands on what the windows show, without waiting for the wheels to rest. */
  settle: () => void;
}

interface IHeightPickerProps {
  ref?: Ref<IHeightWheels>;
  state: HeightConfig & { selectedHeightData?: ISelectedHeight };
  actions: {
    onHeightChange: (selection: readonly IAnswerRecord[]) => void;
    setSelectedHeightData?: (update: (previous: ISelectedHeight) => ISelectedHeight) => void;
  };
}

const SETTLING_TIME = 300;
const FIRST_ENTRIES: ISelectedHeight = { feet: 0, inches: 0 };

function textOf(height: ISelectedHeight, { feetOptionsList, inchesOptionList }: HeightConfig = {}) {
  const feet = feetOptionsList?.[height.feet];
  const inches = inchesOptionList?.[height.inches];
  return feet && inches && `${feet.value} Feet, ${inches.value} Inches`;
}

/** The entry in a wheel's window, at once; `onSettle` hears of it when the wheel has come to rest. */
function useWheel(onSettle: (index: number) => void) {
  // A new record for each report, so that every one of them starts the wait anew.
  const [reported, report] = useState<Parameters<IWheelReport>[0]>();
  const settle = useEffectEvent(onSettle);
  useEffect(() => {
    if (!reported) return;
    const timer = setTimeout(() => settle(reported.index), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [reported]);
  return [reported?.index, report] as const;
}

function HeightWheel({ report, ...wheel }: IDynamicallySelectedPickerProps & { report: IWheelReport }) {
  const { SIZE } = useTheme().DLS;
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
export function HeightPicker({ ref, state, actions }: IHeightPickerProps) {
  const { selectedHeightData = FIRST_ENTRIES, ...given } = state;
  const { config, hasFailed, retry } = useHeightConfig(given);
  const { feetOptionsList, inchesOptionList, initialValues, category = 'hair', option = 3 } = config ?? {};
  const styles = useThemedStyleSheet(generateStyles, { category });
  const keep = (change: Partial<ISelectedHeight>) =>
    actions.setSelectedHeightData?.((previous) => ({ ...previous, ...change }));
  const [feet = selectedHeightData.feet, reportFeet] = useWheel((index) => keep({ feet: index }));
  const [inches = selectedHeightData.inches, reportInches] = useWheel((index) => keep({ inches: index }));
  const text = textOf(selectedHeightData, config);

  const answer = useEffectEvent((record: IAnswerRecord) => actions.onHeightChange([record]));
  useEffect(() => {
    if (text) answer({ option, text });
  }, [option, text]);

  useImperativeHandle(ref, () => ({
    settle() {
      const shown = textOf({ feet, inches }, config);
      if (!shown || shown === text) return;
      keep({ feet, inches });
      actions.onHeightChange([{ option, text: shown }]);
    },
  }));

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
        report={reportFeet}
      />
      <HeightWheel
        accessibilityLabel="Inches"
        items={inchesOptionList}
        initialSelectedIndex={selectedHeightData.inches}
        selectedItemLabel={initialValues?.inchesLabel}
        selectedItemLabelStyles={styles.unit}
        report={reportInches}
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
