export { BookAppointmentCardContainer, BookAppointmentCardNowPDP } from './BookAppointmentCardNowPDP';
export { swipeToBookCard } from './shape';
