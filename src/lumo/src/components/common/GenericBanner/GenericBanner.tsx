import type { ReactNode } from 'react';

import CustomPressable from '../CustomPressable';

interface IGenericBannerProps<Cta> {
  actions: { onGenericCtaClick: (cta: Cta) => void };
  children?: ReactNode;
  /** What the page gets back at a press. */
  cta: Cta;
}

/** Makes any content of a page a call to action. */
export function GenericBanner<Cta>({ actions, children, cta }: IGenericBannerProps<Cta>) {
  return <CustomPressable onPress={() => actions.onGenericCtaClick(cta)}>{children}</CustomPressable>;
}

GenericBanner.actions = ['onGenericCtaClick'];
