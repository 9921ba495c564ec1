/** Where a sheet fetches its slots. */
export const GET_SLOTS = 'GET_SLOTS';
export const CHECK_PRESCRIPTION = 'CHECK_PRESCRIPTION';

/** From the cart, a consultation travels with the order; from any other screen it is booked at once. */
export const CART = 'Cart';
export const OTHER = 'Other';

/** Stands for a date, time or slot that isn't chosen. */
export const NOT_AVAILABLE = 'Not Available';

export const APPOINTMENT_EXISTS_TOAST_MESSAGE = 'You already have an existing appointment';
export const PENDING_ORDER_APPOINTMENT_TOAST_MESSAGE = 'You have pending order appointment';
