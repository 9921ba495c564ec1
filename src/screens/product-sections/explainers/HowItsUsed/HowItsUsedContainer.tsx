import { createContainer } from '@/shared/product/createContainer';

import { HowItsUsed } from './HowItsUsed';
import { howItsUsed } from './shape';

export const HowItsUsedContainer = createContainer(
  { identifier: 'HOW_ITS_USED', data: howItsUsed, context: ['category'] },
  ({ data, dynamicState }) => <HowItsUsed data={data.list} note={data.note} dynamicState={dynamicState} />,
);
