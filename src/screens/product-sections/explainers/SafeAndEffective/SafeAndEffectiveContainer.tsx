import { createContainer } from '@/shared/product/createContainer';

import { SafeAndEffective } from './SafeAndEffective';
import { safeAndEffective } from './shape';

export const SafeAndEffectiveContainer = createContainer(
  { identifier: 'SAFE_AND_EFFECTIVE', data: safeAndEffective, shows: ({ data }) => data.list.length > 0 },
  ({ data }) => <SafeAndEffective data={data.list} />,
);
