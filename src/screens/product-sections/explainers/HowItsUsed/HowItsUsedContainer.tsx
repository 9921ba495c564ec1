import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { HowItsUsed } from './HowItsUsed';
import { howItsUsed } from './shape';

export const HowItsUsedContainer = behindShape(howItsUsed, Steps);

function Steps({ list, note, dynamicState }: WidgetProps<typeof howItsUsed, object, { category: string }>) {
  return <HowItsUsed data={list} note={note} dynamicState={dynamicState} />;
}

Steps.context = ['category'];
