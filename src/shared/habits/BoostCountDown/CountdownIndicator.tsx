import type { Shaped } from '@/core/shape';
import { useTheme } from '@/lumo/src/theme';

import type { boostTimer } from './shape';
import { TimeLeft } from './TimeLeft';

/** How long an offer lasts, for its banner. */
export function CountdownIndicator({ endsInTimer = {} }: { endsInTimer?: Shaped<typeof boostTimer> }) {
  const { BORDER_RADIUS, COLOR, SIZE } = useTheme().DLS;
  const { text, icon, timer, color = COLOR.NEUTRALS.WHITE, background = COLOR.ERROR[500] } = endsInTimer;
  const style = {
    paddingHorizontal: SIZE[1],
    paddingVertical: SIZE[0.75],
    borderBottomLeftRadius: BORDER_RADIUS[1],
    borderBottomRightRadius: BORDER_RADIUS[1],
    backgroundColor: background,
  };
  return <TimeLeft timer={timer} timerText={text} icon={icon} color={color} style={style} />;
}
