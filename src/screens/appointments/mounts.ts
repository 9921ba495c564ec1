import { AppointmentDetailsProvider, IAProvider } from '@/stores/appointments';

export const mounts = {
  AppointmentDetailsProvider: () => AppointmentDetailsProvider,
  IAProvider: () => IAProvider,
};
