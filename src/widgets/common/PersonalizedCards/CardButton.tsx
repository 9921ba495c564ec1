/*
 * Draws the button that the personalized cards share and turns a press into an action and a
 * report, both through callbacks that may be missing.
 */
import { isPlainObject } from 'es-toolkit';

import { useIsUnderWay } from '@/actions';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';

import ActionButton, { type IActionButtonProps } from '../ActionButton';
import type { IPersonalizedCard, IPersonalizedCardActions } from './personalizedCard';

interface ICardButtonProps extends Pick<IActionButtonProps, 'color' | 'bgColor' | 'style'> {
  card: IPersonalizedCard;
  actions?: IPersonalizedCardActions;
}

/** Leads on from a card. The press is reported even if the page gave it nothing to do. */
export function CardButton({ card: { cta, from }, actions, ...look }: ICardButtonProps) {
  // A card without usable params still gets an object to read from, so the hook below runs on
  // every render.
  const { actionName, params } = recordOf(cta?.actionParams) ?? {};
  const isBusy = useIsUnderWay({ action: actionName, actionData: params });

  // The action goes first and the report second; PersonalizedCards.test.tsx holds this order.
  function press() {
    if (isPlainObject(cta?.actionParams)) actions?.onGenericAction?.(cta.actionParams);
    actions?.onPersonalizedCardClick?.({ from: textOf(from) });
  }
  return (
    <ActionButton
      fullWidth
      textVariant="cta-label-lg"
      label={cta?.label}
      aria-busy={isBusy}
      onPress={press}
      {...look}
    />
  );
}
