/*
 * Leaves out a block whose caller passed no props at all.
 */
import { type IShowMoreProps, ShowMore } from '@/lumo/src/components/common/ShowMore';

import { AvailableBalance, type IAvailableBalanceProps } from './AvailableBalance';

/**
 * Keys are counted and not values, so a key set to undefined still makes the block render.
 */
const hasFields = (props: object) => Object.keys(props).length > 0;

export function AvailableBalanceSection(props: IAvailableBalanceProps) {
  return hasFields(props) ? <AvailableBalance {...props} /> : null;
}

export function ShowMoreSection(props: IShowMoreProps) {
  return hasFields(props) ? <ShowMore {...props} /> : null;
}
