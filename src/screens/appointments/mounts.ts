import { AppointmentDetailsProvider, IA_QuestionsProvider, IAProvider } from '@/stores/appointments';

export const mounts = {
  AppointmentDetailsProvider: () => AppointmentDetailsProvider,
  IA_QuestionsProvider: () => IA_QuestionsProvider,
  IAProvider: () => IAProvider,
};
