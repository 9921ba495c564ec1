import { iconUrl } from '@/config/origins';

/** Of the cart's consultation card, its slot booking and its login sheets. */
export const CART_CONSULT_TEXTS = {
  // Sent or compared
  ENGLISH: 'English',
  DEFAULT_CATEGORY: ['is_hc'],
  RV_CALL: 'rv_call',
  SOURCE: 'O',
  PDP: 'PDP',
  CART: 'CART',
  CART_ADD_ON: 'Cart Add On',
  SMALL: 'SMALL',
  LANGUAGE: 'LANGUAGE',
  EDIT_ICON_URL: iconUrl('edit'),

  // The consultation
  SELECTED_SLOT: 'Selected Slot',
  TALK_TO_DOCTOR_NOW: 'Talk to Doctor Now for FREE',
  NOT_FREE_RIGHT_NOW: 'Not free right now ?',
  APPOINTMENT_DETAILS: 'Appointment Details',
  BOOK_AN_APPOINTMENT: 'Book an Appointment',
  EDIT: 'Edit',
  IA_NOTE: 'Doctors are available within the next 2 minutes',
  IA_TEXT: 'Doctors will call you back in 3-5 mins after order placement',
  TOP_SECTION: 'some of your products require a doctor consultation. Take your consultation now!',
  NOTE1:
    'some of your products require doctor consultation. You already have an appointment scheduled. Only post the consultation call will your products be dispatched.',
  NOTE2:
    'some of your products require doctor consultation. As no consultation slots are available with our doctor at the moment, we will schedule the closest consultation slot once it becomes available and communicate the same to you.',
  NOTE3:
    'Your order contains some products that require a prescription. In case the doctor finds it unsuitable for you, the order will be shipped without that product and appropriate refund will be processed.\n\nYou will get a free doctor consultation and prescription when you place an order.',
  ALREADY_SCHEDULED: 'Appointment is already Scheduled',
  FREE_APPOINTMENT_SCHEDULED: 'Your Free Appointment is Scheduled',
  DATE: 'Date',
  TIME: 'Time',
  TYPE: 'Type',
  CALL_FROM_DOCTOR: 'You will get a call from your Doctor at selected time',
  ITEMS_SHIPPED: 'Items prescribed by the doctor will be shipped',
  AUDIO_CALL: 'Audio Call',
  CONSULTATION_START: 'Your consultation will start on placement of order',
  BOOK_ANOTHER_SLOT: 'Book another Slot >',
  WANT_IA: 'Want Instant Appointment?',
  SWITCH_NOW: 'Switch Now',

  // The login
  ENTER_PHONE: 'Enter Your Phone Number',
  OTP_WILL_BE_SENT: 'You will receive OTP via SMS & Whatsapp',
  ASSISTIVE_TEXT: 'OTP Sent via SMS & Whatsapp',
  VERIFY: 'Verify your number',
  VERIFY_NUMBER: 'Verify Number',
  GET_OTP: 'Get OTP',
  ENTER_YOUR_DETAILS: 'Enter your details',
  PROCEED: 'Proceed',

  SURPRISE_GIFT: 'Surprise Gift',
} as const;
