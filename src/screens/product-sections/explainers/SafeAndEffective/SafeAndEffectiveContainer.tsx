/*
 * Puts the shape in front of the view and passes the shaped list on as data.
 */
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { SafeAndEffective } from './SafeAndEffective';
import { safeAndEffective } from './shape';

export const SafeAndEffectiveContainer = behindShape(
  safeAndEffective,
  ({ list }: WidgetProps<typeof safeAndEffective>) => <SafeAndEffective data={list} />,
);
