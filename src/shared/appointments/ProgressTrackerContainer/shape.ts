import {
  address,
  anyRecord,
  color,
  converted,
  count,
  filledText,
  flag,
  list,
  needed,
  orElse,
  record,
  text,
  viewStyle,
} from '@/core/shape';
import { actionCardData } from '@/stores/appointments';

export const progressTrackerContainer = record({
  identifier: text,
  url: needed(filledText),
  // For the call.
  params: anyRecord,
  cacheTime: count,
  retry: count,
  showToast: flag,
  showErrorToast: flag,
});

const trackerCard = converted(anyRecord, (card) => {
  if (card.type === 'ORDER') return { kind: 'order', card } as const;
  const appointment = actionCardData(card);
  return appointment && ({ kind: 'appointment', card: appointment } as const);
});

export const progressTrackerData = record({
  staticData: record({
    showAccordian: flag,
    accordionOpenInitially: flag,
    accordianTitle: text,
    accordianTitleColor: color,
    accordianBackground: color,
    accordianIconUp: address,
    accordianIconDown: address,
    accordianStyles: viewStyle,
  }),
  cards: orElse(list(trackerCard), []),
});
