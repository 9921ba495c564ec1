import { recordOf, textOf } from './serverData';

type Fields = Readonly<Record<string, unknown>>;

/** An action of the app as a page describes it, for a card that is pressed. */
export interface ICardAction {
  action?: string;
  actionData?: Fields;
  analyticsData?: { eventName?: string; eventData?: Fields };
}

export interface ICardClickActions {
  onCarouselCardClick?: (
    action: string,
    actionData: Fields,
    analyticsData: NonNullable<ICardAction['analyticsData']>,
  ) => void;
}

export function reportCardClick(card: ICardAction, actions?: ICardClickActions): void {
  actions?.onCarouselCardClick?.(
    textOf(card.action),
    recordOf(card.actionData) ?? {},
    recordOf(card.analyticsData) ?? { eventName: '', eventData: {} },
  );
}
