import { anyRecord, callback, flag, openRecord, record, type Shaped, text } from '@/core/shape';
import { useAppointmentDetails } from '@/stores/appointments';

export const uploadParams = record({
  /** Where the upload comes from. */
  source: text,
  shouldRefetchHomePage: flag,
  /** With it the photos go as JSON to this address, beside the fields of `payload`. */
  endpoint: text,
  payload: anyRecord,
  analyticsData: openRecord({ eventData: anyRecord }),
  /** Without it, that of the appointment that the customer is dealing with. */
  scheduleToken: text,
  uploadImageWithoutScheduleToken: flag,
  shouldNavigateToSuccessScreen: flag,
  /** These two are for the success screen. */
  onSuccessCallback: callback<() => unknown>(),
  from: text,
  onCommsDaImageUploadInitiated: callback<() => unknown>(),
  onCommsDaImageUploadSuccess: callback<() => unknown>(),
});
export type IUploadParams = Shaped<typeof uploadParams>;

/** What every event of an upload carries. */
export function useUploadEventData({ source, analyticsData }: Pick<IUploadParams, 'source' | 'analyticsData'>) {
  const { appointmentId } = useAppointmentDetails().state;
  return { ...analyticsData?.eventData, ...(!source && { AppId: appointmentId || '' }) };
}
