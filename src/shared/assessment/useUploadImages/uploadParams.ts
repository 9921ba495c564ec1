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

type IEventParams = Pick<
  IUploadParams,
  'source' | 'analyticsData' | 'scheduleToken' | 'uploadImageWithoutScheduleToken'
>;

/** What every event of an upload carries. */
export function useUploadEventData({ source, analyticsData, ...photos }: IEventParams) {
  const current = useAppointmentDetails().state;
  // The photos may be for another appointment than that one, or for none.
  const isForCurrent =
    !photos.uploadImageWithoutScheduleToken &&
    (photos.scheduleToken ?? current.scheduleToken) === current.scheduleToken;
  return { ...analyticsData?.eventData, ...(!source && { AppId: (isForCurrent && current.appointmentId) || '' }) };
}
