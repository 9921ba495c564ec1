import { flag, orElse, record, text } from '@/core/shape';
import { consultCallout } from '@/shared/appointments/ConsultCallout';

const words = orElse(text, '');

/** What the prescription check says on the card. Each type of card reads some of it. */
export const cardData = record({
  callout: consultCallout,
  title: words,
  selectedTitle: words,
  bookButtonLabel: words,
  cancelButtonLabel: words,
  buttonLabel: words,
  /** In place of the time of a call right away. */
  iaLabel: words,
  showEditIcon: orElse(flag, false),
  appointmentDetails: record({ date: text, time: text, immediate: flag, language: text }),
});
