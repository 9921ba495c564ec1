import { useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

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

export function Footer({ cta, actions, isLoading }: ICoachFooterProps) {
  const { BORDER_RADIUS, SIZE } = useTheme().DLS;
  const label = textOf(cta?.label);
  if (!cta || !label) return null;
  const { isEnabled, color, bgColor } = cta;
  return (
    <ActionButton
      fullWidth
      textVariant="cta-label-lg"
      testID={`${label} footerCta`}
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
