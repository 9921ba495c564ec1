export { PastAppointment } from './PastAppointment';
export type {
  IActions,
  IAppointmentDetails,
  IBannerDetails,
  ICtaLabels,
  IDisplayIA,
  IDoctor,
  IKnowMoreInfo,
  IOnActionsClicked,
  IPastAppointment,
  IPastAppointmentProps,
} from './types';
