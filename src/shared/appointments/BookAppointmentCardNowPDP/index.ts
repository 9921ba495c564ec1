export { BookAppointmentCardNowPDP, type IBookAppointmentCardPDPProps } from './BookAppointmentCardNowPDP';
export { swipeToBookCard } from './shape';
