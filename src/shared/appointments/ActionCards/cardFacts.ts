import { pick } from 'es-toolkit';

import type { ActionCardData } from '@/stores/appointments';

/** Tells a card from its neighbours, also after the page has loaded anew. */
export const cardKey = ({ type, details }: ActionCardData): string =>
  [type, details?.appointmentId, details?.scheduleToken, details?.appointmentReference].join();

export const appointmentStateOf = ({ details }: ActionCardData) => (details?.isFuture ? 'Future' : 'Pending');

/** What the events tell of a card's appointment. */
export const appointmentFacts = ({ details = {} }: ActionCardData) =>
  pick(details, [
    'categoryTitle',
    'appointmentReference',
    'imageUploaded',
    'basicDetailsUpdated',
    'source',
    'appointmentType',
    'mode',
  ]);

/** The same for the menu's event, which the reports know with '' where the back end doesn't say yes or no. */
export const editedFacts = (card: ActionCardData) =>
  ({ imageUploaded: '', basicDetailsUpdated: '', ...appointmentFacts(card) }) as const;
