import { anyRecord, filledText, needed, openRecord, type Shape, text } from '../shape';
import type { IAppAction } from './ActionsContext';

/** An action that the back end describes. Its `actionData` is read by the action that it names. */
export const appAction: Shape<IAppAction> = openRecord({
  action: needed(filledText),
  actionData: anyRecord,
  analyticsPayload: openRecord({ eventName: text, eventData: anyRecord }),
});
