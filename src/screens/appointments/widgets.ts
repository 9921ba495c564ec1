/*
 * Maps widget names to the components that draw them. Entries wrapped in `lazyWidget` import their
 * module on demand and pick the named export out of it.
 */
import { ConfirmAppointmentCardWrapper } from '@/shared/appointments/ConfirmAppointmentCardWrapper';
import { lazyWidget } from '@/widgets/lazyWidget';
import type { IWidgetTable } from '@/widgets/widgetTable';

export const widgets: IWidgetTable = {
  DOC_CONSULT_CARD: lazyWidget(() => import('./cards/DocConsultCard').then(({ DocConsultCard }) => DocConsultCard)),
  DOCTOR_CONSULTATION: lazyWidget(() =>
    import('./cards/DoctorConsultation').then(({ DoctorConsultation }) => DoctorConsultation),
  ),
  // This component is imported with the table itself, so it is returned directly without the lazy
  // wrapper.
  IMAGE_UPLOAD: () => ConfirmAppointmentCardWrapper,
  PROGRESS_TRACKER_CONTAINER: lazyWidget(() =>
    import('@/shared/appointments/ProgressTrackerContainer').then(
      ({ ProgressTrackerContainer }) => ProgressTrackerContainer,
    ),
  ),
  SPEAK_TO_EXPERT: lazyWidget(() =>
    import('./cards/SpeakToExpertCard').then(({ SpeakToExpertCard }) => SpeakToExpertCard),
  ),
};
