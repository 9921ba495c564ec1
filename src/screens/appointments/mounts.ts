import { lazyOverlay } from '@/core/lazy';
import { AppointmentDetailsProvider, IA_QuestionsProvider, IAProvider } from '@/stores/appointments';

import { useHasRescheduleLink } from './reschedule/useTokenOfTabs';

export const mounts = {
  AppointmentDetailsProvider: () => AppointmentDetailsProvider,
  IA_QuestionsProvider: () => IA_QuestionsProvider,
  IAProvider: () => IAProvider,
  RescheduleOverlay: lazyOverlay(useHasRescheduleLink, () =>
    import('./reschedule/RescheduleOverlay').then(({ RescheduleOverlay }) => RescheduleOverlay),
  ),
};
