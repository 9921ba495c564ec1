import { useTheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';

import type { DynamicConfig } from '../../shell/data/config';
import { getConfig, useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';

type AnimationName = keyof NonNullable<NonNullable<DynamicConfig['assets']>['animations']>;

/** One of the configuration's animations, if it names that one. */
export function StateAnimation({ name }: { name: AnimationName }) {
  const uri = useDynamicConfigStore(getConfig)?.assets?.animations?.[name];
  const side = useTheme().DLS.SIZE[18];
  return uri ? <AnimationPlayer autoPlay loop source={{ uri }} style={{ width: side, height: side }} /> : null;
}
