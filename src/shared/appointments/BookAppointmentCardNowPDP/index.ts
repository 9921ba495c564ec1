export { BookAppointmentCardNowPDP } from './BookAppointmentCardNowPDP';
export { swipeToBookCard } from './shape';
