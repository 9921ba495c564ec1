/*
 * Turns the `cta` record of a card into a wide button, or into nothing when there is no record. A
 * press hands the whole record to `onCtaClick`, so the receiver can read `firstAction` and
 * `secondAction` from it.
 */
import { useTheme } from '@/lumo/src/theme';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';

import type { CtaAction } from '../../ctaAction';
import ActionButton from '../ActionButton';

interface ICoachCta {
  label?: string;
  isEnabled?: boolean;
  color?: string;
  bgColor?: string;
  firstAction?: CtaAction;
  secondAction?: CtaAction;
}

export interface ICoachFooterProps {
  cta?: ICoachCta | null;
  actions?: { onCtaClick?: (cta: ICoachCta) => void };
  isLoading?: boolean;
}

export function Footer({ actions, isLoading, ...footer }: ICoachFooterProps) {
  const { BORDER_RADIUS, SIZE } = useTheme().DLS;
  const cta = recordOf(footer.cta);
  if (!cta) return null;
  // The button is disabled by comparing `isEnabled` with `false`, so a record that lacks the field
  // can still be pressed.
  const { label, isEnabled, color, bgColor } = cta;
  return (
    <ActionButton
      fullWidth
      textVariant="cta-label-lg"
      testID={`${textOf(label)} footerCta`}
      label={label}
      color={color}
      bgColor={bgColor}
      isLoading={isLoading}
      disabled={isEnabled === false}
      style={{ width: '96%', alignSelf: 'center', marginVertical: SIZE[1], borderRadius: BORDER_RADIUS[1] }}
      onPress={() => actions?.onCtaClick?.(cta)}
    />
  );
}
