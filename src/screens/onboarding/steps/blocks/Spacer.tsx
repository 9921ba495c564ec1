/*
 * Leaves vertical space between widgets: an empty view whose height `sizeStep` works out from the
 * theme and the required `size`.
 */
import { View } from 'react-native';

import { amount, needed, record } from '@/core/shape';
import { sizeStep, useTheme } from '@/lumo/src/theme';

import { type StepProps, stepView } from '../step';

export const spacer = record({ size: needed(amount) });

export const Spacer = stepView(spacer, SpacerView);

function SpacerView({ data }: StepProps<typeof spacer>) {
  return <View style={{ height: sizeStep(useTheme(), data.size, 0) }} />;
}
