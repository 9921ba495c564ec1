/*
 * Draws what a product helps with as one line, cut short at its end, or nothing when the product
 * doesn't say.
 */
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

import type { IConcern } from './product';

export interface IConcernsProps {
  concerns?: readonly (IConcern | null)[] | null;
}

/** What the product helps with, in one line. */
export function Concerns({ concerns }: IConcernsProps) {
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  // Only the first record labelled exactly "For" counts, so "for" and "Size" are passed over. "
  // Hair fall " becomes "Hair fall", and a text of blanks leaves no line.
  const text = textOf(recordsOf(concerns).find(({ label }) => label === 'For')?.text).trim();
  if (!text) return null;
  return (
    <Typography variant="x-small" color={TEXT.SECONDARY_TEXT} numberOfLines={1} ellipsizeMode="tail">
      <Typography variant="x-small" color={PRIMARY[500]}>
        For:
      </Typography>{' '}
      {text}
    </Typography>
  );
}
