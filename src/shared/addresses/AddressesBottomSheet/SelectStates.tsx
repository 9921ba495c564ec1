import { useState } from 'react';
import { ScrollView } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { IAddressStates } from '@/stores/addresses';

import { generateStyles } from './AddressesBottomSheet.styles';

export interface ISelectStatesProps {
  states?: {
    allStates?: readonly IAddressStates[];
    /** What is marked: the first of these three that isn't empty. */
    selectedState?: string;
    selectedStateValue?: string;
    addressState?: { readonly state?: string };
  };
  actions?: { setSelectedState?: (name: string) => void; onCloseBS?: () => void };
}

const normalised = (name = '') => name.trim().toLowerCase();

export function SelectStates({ states = {}, actions = {} }: ISelectStatesProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PILLS } = useTheme().DLS.COLOR;
  const { allStates = [], selectedState = '', selectedStateValue, addressState } = states;
  const [pick, setPick] = useState(selectedState);
  const marked = normalised(pick) || normalised(selectedStateValue) || normalised(addressState?.state);

  function choose(name: string): void {
    setPick(name);
    actions.setSelectedState?.(name);
    actions.onCloseBS?.();
  }

  return (
    <>
      <Typography role="heading" variant="subheading-bold" style={styles.title}>
        Select state
      </Typography>
      <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
        {allStates.map(({ id, name }) => (
          <CustomPressable
            key={id ?? name}
            accessibilityRole="radio"
            aria-checked={normalised(name) === marked}
            style={styles.row}
            onPress={() => choose(name)}
          >
            <Typography variant="body-base-regular" style={styles.name}>
              {name}
            </Typography>
            <PlainRadioButton
              isChecked={normalised(name) === marked}
              checkedColor={PILLS.BACKGROUND_SELECTED}
              config={{ radioButtonOuterCircle: styles.ring }}
            />
          </CustomPressable>
        ))}
      </ScrollView>
    </>
  );
}
