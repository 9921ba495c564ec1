import { intersection, isEmptyObject, isPlainObject } from 'es-toolkit';
import get from 'es-toolkit/compat/get';

import { textOf } from '@/lumo/src/utils/serverData';

import type { CtaAction } from '../ctaAction';

/** A card without an action sends none, or an empty record. */
export const doesObjectExist = <T>(value: T): value is NonNullable<T> => isPlainObject(value) && !isEmptyObject(value);

export const areArraysHavingCommonItems = (first?: readonly unknown[], second?: readonly unknown[]): boolean =>
  intersection(first ?? [], second ?? []).length > 0;

const skuOf = (item: unknown): string => textOf(get(item, 'product.sku'));

/** The products that an action puts into the cart. */
export function skusOf({ action, actionData }: CtaAction): readonly string[] {
  if (action === 'ADD_TO_CART') return [skuOf(actionData)];
  if (action === 'ADD_TO_CART_MULTIPLE' && Array.isArray(actionData?.items)) return actionData.items.map(skuOf);
  return [];
}

/** An option that the customer picked in a modal. */
export interface IModalChoice {
  id?: string;
  label?: string;
}

export function withChoice(
  { actionData, analyticsData, ...cta }: CtaAction,
  { id = '', label = '' }: IModalChoice,
): CtaAction {
  const body = actionData?.endpointBody;
  return {
    ...cta,
    actionData: { ...actionData, endpointBody: { ...(isPlainObject(body) && body), selectedOption: id } },
    analyticsData: { ...analyticsData, eventData: { ...analyticsData?.eventData, id, label } },
  };
}
