/*
 * Shapes the comparison data and spreads it into the view as props, with the section shown only
 * when at least one row exists.
 */
import { createContainer } from '@/shared/product/createContainer';

import { HowWeCompare } from './HowWeCompare';
import { howWeCompare } from './shape';

export const HowWeCompareContainer = createContainer(
  {
    identifier: 'HOW_WE_COMPARE',
    data: howWeCompare,
    context: ['category'],
    shows: ({ data }) => data.comparison.length > 0,
  },
  ({ data, dynamicState }) => <HowWeCompare {...data} dynamicState={dynamicState} />,
);
