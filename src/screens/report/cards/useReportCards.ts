/*
 * Joins a report, its appointment and the image upload into one `[state, actions]` pair for the
 * cards. A single `sheet` value says which of two sheets is open, and the modal flags are derived
 * from it on each render. The uploading itself is left to `useUploadImages`; its success flag
 * comes back through an effect that calls `onUploaded`.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useEventSwitch } from '@/actions';
import { useReelsTestimonial } from '@/navigation/hooks';
import { useUploadImages } from '@/shared/assessment/useUploadImages';
import type { FutureAppointment } from '@/stores/appointments';
import { EVENT_MAP } from '@/utils/analytics';

import type { IReport } from '../page/reportRequest';
import { useReportTracking } from '../page/useReportTracking';
import { appointmentDetailsOf, getColorBasedOnScore, variantOf } from './scoreCardState';

interface IReportCardsOptions {
  reportData: IReport;
  /** The customer's next one. */
  appointment?: FutureAppointment | null;
  /** Opens the booking sheet. */
  onBook: () => void;
  onUploaded: () => unknown;
}

/** What the cards of a report show and do. */
export function useReportCards({ reportData, appointment, onBook, onUploaded }: IReportCardsOptions) {
  const { scoreCard, rxCategory: category, nativeLink } = reportData;
  const scheduleToken = appointment?.scheduleToken ?? '';
  // One value for both sheets, so they can't be open together; undefined means that neither is.
  const [sheet, setSheet] = useState<'details' | 'upload'>();
  const { reportPageEventEmitter } = useReportTracking();
  const { onEventSwitch } = useEventSwitch();
  const { onReelsThumbnailClick } = useReelsTestimonial();
  const upload = useUploadImages({
    route: { params: { category, scheduleToken, shouldNavigateToSuccessScreen: false } },
  });

  const { uploadImageSuccess } = upload.state;
  // Calls the `onUploaded` of the latest render without being a dependency, so a new callback from
  // the parent doesn't report the same upload twice.
  const tellOfUpload = useEffectEvent(onUploaded);
  useEffect(() => {
    if (uploadImageSuccess) tellOfUpload();
  }, [uploadImageSuccess]);

  const variant = variantOf(appointment);
  function onScoreCardCTAClick(): void {
    // Without an available appointment the press goes on to booking; the event is sent on that
    // path alone.
    if (appointment?.scheduledAppointAvailable) return setSheet('details');
    onBook();
    reportPageEventEmitter(EVENT_MAP.SA_APPOINTMENT_VIEWED);
  }

  const handleModalClose = () => setSheet(undefined);
  const onUploadImageClick = () => setSheet('upload');

  function handleCloseImageUpload(): void {
    // Closes the upload sheet only, so a call while the details are open leaves them open. The
    // chosen images are dropped either way.
    setSheet((open) => (open === 'upload' ? undefined : open));
    upload.actions.setUploadedImages([]);
  }

  function onImagesSubmitButtonPressed(): void {
    // The submit comes before the close, because closing empties the list of images.
    void upload.actions.onSubmit();
    handleCloseImageUpload();
  }

  function onFooterClicked(): void {
    // The click is reported even if the report has no link to follow.
    if (nativeLink?.action) void onEventSwitch(nativeLink.action, nativeLink.data?.appNavigationData);
    reportPageEventEmitter(EVENT_MAP.SA_PLAN_CLICKED, {});
  }

  const [showModalState, showImageUploadModalState] = [sheet === 'details', sheet === 'upload'];
  const scoreCardActions = { onScoreCardCTAClick, handleModalClose, onUploadImageClick, handleCloseImageUpload };
  // `currentModalState` is undefined while no sheet is open; otherwise its action is the close
  // handler of the sheet that is.
  const state = {
    scoreCardProps: {
      state: {
        ...scoreCard,
        scoreCardCTA: scoreCard?.scoreCardCta?.[variant],
        variant,
        showModal: showModalState,
        showImageUpload: showImageUploadModalState,
        appointmentDetails: appointmentDetailsOf(appointment),
        scheduleToken,
      },
      actions: scoreCardActions,
    },
    showModalState,
    showImageUploadModalState,
    currentModalState: sheet && { visible: true, action: showModalState ? handleModalClose : handleCloseImageUpload },
    imageUploaded: Boolean(appointment?.imageUploaded),
    imageUploadComponentState: upload.state,
    imageUploadComponentActions: upload.actions,
    category,
  };
  const actions = {
    ...scoreCardActions,
    onImagesSubmitButtonPressed,
    onFooterClicked,
    getColorBasedOnScore,
    onReelsThumbnailClick,
  };
  return [state, actions] as const;
}
