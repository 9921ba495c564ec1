import type { IGenericAction } from '@/actions';

/** What every personalised card is told, besides its own content. */
export interface IPersonalizedCard {
  /** The card's name in reports. */
  from?: string;
  diagnosis?: string;
  productIds?: readonly string[];
  cta?: { label?: string; actionParams?: IGenericAction } | null;
  /** The room below, as a step of the theme's sizes. */
  marginBottom?: number;
}

export interface IPersonalizedCardActions {
  onGenericAction?: (action: IGenericAction) => void;
  onPersonalizedCardClick?: (card: { from: string }) => void;
  onPersonalizedComponentView?: (card: { from: string; diagnosis: string; productIds: readonly string[] }) => void;
}

export interface IPersonalizedCardProps<State> {
  state?: State | null;
  actions?: IPersonalizedCardActions;
  ifApplyMarginHorizontal?: boolean;
}
