/*
 * Turns each configured entry into a BarButton according to its link's action. The two purchase
 * actions run the bar's own handlers, and any other entry goes to `onBottomPDPCtaClick` with its
 * data. Missing handlers become no-ops, so a press without one does nothing.
 */
import { noop } from 'es-toolkit';

import { BarButton, type IButtonContent } from './BarButton';
import type { IConfiguredButton } from './shape';

export type OnBottomPDPCtaClick = (
  action?: string,
  actionData?: Readonly<Record<string, unknown>>,
  analyticsData?: IConfiguredButton['analyticsData'],
) => void;

interface IPDPConfigButtonsProps {
  state: { ctas?: readonly IConfiguredButton[]; isCartUpdating?: boolean; CTAContentForBuyNow: IButtonContent };
  actions: { onBottomPDPCtaClick?: OnBottomPDPCtaClick; onBuyNow?: () => void; onAddToCart?: () => void };
}

/** The buttons that the back end has configured for a product's page. */
export function PDPConfigButtons({ state, actions }: IPDPConfigButtonsProps) {
  const { ctas = [], isCartUpdating, CTAContentForBuyNow } = state;
  const { onBottomPDPCtaClick = noop, onBuyNow = noop, onAddToCart = noop } = actions;

  function buttonOf({ label = '', link, analyticsData }: IConfiguredButton) {
    switch (link?.action) {
      case 'BUY_NOW':
        // The configured label gives way to the bar's own content, which also brings the busy
        // flag.
        return { ...CTAContentForBuyNow, onPress: onBuyNow };
      case 'ADD_TO_CART':
        return { label, isBusy: isCartUpdating, onPress: onAddToCart };
      default:
        return { label, onPress: () => onBottomPDPCtaClick(link?.action, link?.actionData, analyticsData) };
    }
  }

  // The place is part of the key because two entries may share a label or have none.
  return ctas.map((cta, place) => (
    <BarButton
      key={`${cta.label}-${place}`}
      {...buttonOf(cta)}
      isOutlined={(cta.variant ?? 'PRIMARY') === 'PRIMARY'}
      labelTestID={cta.label}
    />
  ));
}
