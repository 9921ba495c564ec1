import { BookAppointmentCardNowPDP, swipeToBookCard } from '@/shared/appointments/BookAppointmentCardNowPDP';
import { createContainer } from '@/shared/product/createContainer';

export const BookAppointmentCardContainer = createContainer(
  {
    identifier: 'BOOK_APPOINTMENT_CARD',
    data: swipeToBookCard,
    actions: BookAppointmentCardNowPDP.actions,
    shows: ({ data }) => data.shouldShow !== false,
  },
  ({ data, actions }) => <BookAppointmentCardNowPDP {...data} actions={actions} />,
);
