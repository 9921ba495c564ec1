export interface IDoctor {
  name?: string;
  image?: string;
  rating?: string;
  qualifications?: string;
}

export interface IAppointmentDetails {
  id?: string;
  /** It didn't take place, and can still be moved. */
  rescheduledAllowed?: boolean;
  bookingAllowed?: boolean;
  prescriptionExists?: boolean;
}

/** Further fields travel along into the actions. */
export interface IPastAppointment {
  doctor?: IDoctor;
  appointmentDetails?: IAppointmentDetails;
}

export interface ICtaLabels {
  ctaApptCompletedLabel?: string;
  ctaApptNotCompletedLabel?: string;
}

export interface IBannerDetails {
  bannerImage?: string;
  bannerText?: string;
}

/** Whether a call right away is to be offered after each of the two presses. */
export interface IDisplayIA {
  forBookAgain?: boolean;
  forReschedule?: boolean;
}

export type IKnowMoreInfo = Readonly<Record<string, unknown>>;

export interface IOnActionsClicked extends IPastAppointment {
  isDisplayIA: boolean;
  action?: 'reschedule' | 'viewPrescription';
  knowMoreInfo?: IKnowMoreInfo;
  ctaLabel?: string;
}

export interface IActions {
  onCTAClicked?: (payload: IOnActionsClicked) => void;
  onKnowMoreClicked?: (payload: IOnActionsClicked) => void;
  onBookAgainClicked?: (payload: IOnActionsClicked) => void;
}

export interface IPastAppointmentProps {
  data?: IPastAppointment;
  actions?: IActions;
  knowMoreInfo?: IKnowMoreInfo;
  ctaLabels?: ICtaLabels;
  bannerDetails?: IBannerDetails;
  displayIA?: IDisplayIA;
  /** The picture of a doctor who has none. */
  doctorPlaceholder?: string;
}
