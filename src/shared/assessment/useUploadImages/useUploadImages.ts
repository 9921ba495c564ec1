/*
 * Holds the photos picked on a screen and takes them through an upload: measuring, sending by one
 * of three routes, checking the answer, then telling the customer and the caller. The photos and
 * flags belong to the mounted screen, while the request's own state sits in a store shared by the
 * app. Refs carry what a running upload must read afresh after its waits: whether one is already
 * under way, whether the photos were started over, and whether the screen is gone. A customer who
 * has left gets no toast, event or navigation from it.
 */
import { type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { logError } from '@/core/errors/logError';
import type { IAnswer } from '@/core/http';
import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, number } from '@/core/shape';
import { showToast } from '@/core/toast';
import type { PickedImage } from '@/lumo/src/components/common/IASingleImageUpload';
import { useGoBack } from '@/navigation/hooks';
import { refetchPageInFront } from '@/session/changes';
import { watchCustomer } from '@/session/customer';
import { useHomePageRefetch } from '@/stores/app-utilities';
import { useAppointmentDetails } from '@/stores/appointments';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { ERROR_UPLOADING_IMAGES, LEFT, PHOTOS_SENT, RIGHT, SCHEDULE_TOKEN_DOESNT_EXIST, TOAST_TYPE } from './constants';
import { compressedTextsOf, formOf, sizesOf } from './photoBodies';
import { uploadParams, useUploadEventData } from './uploadParams';
import { useImagesUpload } from './useImagesUpload';

interface IUploadImagesOptions {
  route: { params?: object };
  /** Only for a screen that is to give way to the success screen. */
  navigation?: NavigationProp<ParamListBase>;
}

/** Says in words for the customer why the photos didn't arrive. Any other error speaks to us. */
class UploadFailure extends Error {}

/**
 * Holds at most one photo for each slot. A new one takes the place of the old at the same
 * position, so the order of sending doesn't change. A photo for neither slot leaves the list as it
 * was.
 */
function withPhoto(photos: readonly PickedImage[], photo: PickedImage): readonly PickedImage[] {
  if (photo.data !== LEFT && photo.data !== RIGHT) return photos;
  const isSlotFilled = photos.some(({ data }) => data === photo.data);
  return isSlotFilled ? photos.map((old) => (old.data === photo.data ? photo : old)) : [...photos, photo];
}

/** The two photos that a customer picks on one screen, and their way to the doctor. */
export function useUploadImages({ route, navigation }: IUploadImagesOptions) {
  const params = uploadParams(route.params) ?? {};
  const { source = '', endpoint = '', from = '', analyticsData = {}, onSuccessCallback } = params;
  const appointment = useAppointmentDetails().state;
  const eventData = useUploadEventData(params);
  const [store, { uploadImages, uploadImagesHabit, getImageUploadData }] = useImagesUpload();
  const { setHomeRefetch } = useHomePageRefetch();
  const goBack = useGoBack();

  const [uploadedImages, setUploadedImages] = useState<readonly PickedImage[]>([]);
  const [uploadImageSuccess, setUploadImageSuccess] = useState(false);
  const [toggleBottomSheet, setToggleBottomSheet] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const hasPicked = useRef(false);
  // A ref and not a state, because a second press can come before the next render and would still
  // find the old `isLoading`.
  const isSubmitting = useRef(false);
  /** Counts the fresh starts: what was sent before one is no success after it. */
  const round = useRef(0);
  const isLeft = useRef(false);
  useEffect(() => {
    // React may run an effect again after its cleanup, as Strict Mode does in development. Without
    // this line the screen would then count as left while it is still shown.
    isLeft.current = false;
    return () => void (isLeft.current = true);
  }, []);

  function onImagesSubmit(image: PickedImage) {
    setUploadedImages((photos) => withPhoto(photos, image));
    if (hasPicked.current) return;
    // `startAfresh` doesn't reset this, so the start is reported once for as long as the screen is
    // mounted.
    hasPicked.current = true;
    analytics.trigger(EVENT_MAP.IMAGE_UPLOAD_INITIATED, eventData);
    params.onCommsDaImageUploadInitiated?.();
  }

  async function send(): Promise<IAnswer | undefined> {
    // Comes first, so the flag wins over both an endpoint and a token.
    if (params.uploadImageWithoutScheduleToken) return uploadImages({ formData: await formOf(uploadedImages) });
    // `??` lets an empty token from the params stand, without falling back to the appointment's.
    const scheduleToken = params.scheduleToken ?? appointment.scheduleToken ?? '';
    if (endpoint) {
      const images = await compressedTextsOf(uploadedImages);
      // The hook's own fields come after `payload`, so they win over fields of the same name
      // there. An empty token is let through on this route.
      return uploadImagesHabit({ ...params.payload, source, endpoint, scheduleToken, images });
    }
    if (!scheduleToken) throw new UploadFailure(SCHEDULE_TOKEN_DOESNT_EXIST);
    return uploadImages({ scheduleToken, formData: await formOf(uploadedImages) });
  }

  async function measureAndSend() {
    // Measured before sending, so a file that can't be read fails here and nothing goes out.
    const sizes = await sizesOf(uploadedImages);
    const answer = await send();
    // Runs after a refused upload too, since that comes back as an answer with a `message`. If
    // `send` throws, it is skipped.
    if (params.shouldRefetchHomePage) setHomeRefetch(true);
    // A failed upload carries no `errorCode` and so ends here with its message. The code may come
    // as a text: '200' passes, 202 doesn't.
    if (number(answer?.errorCode) !== 200) throw new UploadFailure(answer?.message);
    return sizes;
  }

  function giveWayToSuccessScreen() {
    // Just an explicit false keeps the screen in place. When the param is missing, the success
    // screen follows.
    if (!navigation || params.shouldNavigateToSuccessScreen === false) return;
    const { uploadImagesSuccessScreenData } = store.imageUploadData ?? {};
    const { scheduleToken } = params;
    const handedOn = { uploadImagesSuccessScreenData, analyticsData, source, scheduleToken, onSuccessCallback, from };
    // Without a target it would replace whatever is on top by now.
    const target = navigation.getState().key;
    navigation.dispatch({ ...RouteActions.replace(SCREENS.UPLOAD_IMAGES_SUCCESS, handedOn), target });
  }

  /** Nobody presses the success screen's button, which else tells the caller. */
  function tellWhoHasLeft() {
    const { imageSentText } = store.imageUploadData?.uploadImagesSuccessScreenData ?? {};
    showToast({ text1: imageSentText || PHOTOS_SENT });
    onSuccessCallback?.();
    void refetchPageInFront();
  }

  /** Tells whether the photos have arrived. A failure is shown, and leaves them in place for another try. */
  async function onSubmit(): Promise<boolean> {
    if (isSubmitting.current) return false;
    isSubmitting.current = true;
    // Compared after the wait with the round of that moment. If the customer starts afresh
    // meanwhile, 0 meets 1 and the success isn't shown as one.
    const sentIn = round.current;
    const isAskerStillHere = watchCustomer();
    analytics.trigger(EVENT_MAP.IMAGE_UPLOAD_SUBMITTED, eventData);
    setIsLoading(true);
    setUploadImageSuccess(false);
    // Turns an error into a value, so the lines that end the loading run either way. Otherwise a
    // failed upload would block every later press.
    const outcome = await measureAndSend().then(
      (sizes) => ({ sizes }),
      (error: unknown) => {
        // Made for the customer, so its text is shown and it isn't logged. Other errors are logged
        // and give an empty text, which the toast replaces with the general one.
        if (error instanceof UploadFailure) return { errorMessage: error.message };
        logError(error);
        return { errorMessage: '' };
      },
    );
    isSubmitting.current = false;
    setIsLoading(false);
    // Stands after the flags are released but before the toast, the events and the callbacks, none
    // of which may reach the next customer.
    if (!isAskerStillHere()) return false;
    if ('errorMessage' in outcome) {
      showToast({ type: TOAST_TYPE, text1: outcome.errorMessage || ERROR_UPLOADING_IMAGES });
      analytics.trigger(EVENT_MAP.IMAGE_UPLOADED, outcome);
      return false;
    }
    setUploadImageSuccess(sentIn === round.current);
    analytics.trigger(EVENT_MAP.IMAGE_UPLOADED, { ...eventData, ...outcome.sizes });
    params.onCommsDaImageUploadSuccess?.();
    // The upload goes on when the screen is closed. There is no screen left to replace then, so a
    // toast brings the news.
    if (isLeft.current) tellWhoHasLeft();
    else giveWayToSuccessScreen();
    return true;
  }

  /** Without photos and without a past success. */
  function startAfresh() {
    // An upload under way isn't cancelled. It still resolves to true and is reported, but it no
    // longer sets `uploadImageSuccess`.
    round.current += 1;
    setUploadedImages([]);
    setUploadImageSuccess(false);
    setToggleBottomSheet(false);
  }

  /** True keeps the phone's back button from going any further. */
  function handleBack() {
    goBack();
    return true;
  }

  return {
    state: {
      uploadedImages,
      toggleBottomSheet,
      isLoading,
      navigation,
      imageUploadData: store.imageUploadData,
      isFetchingData: store.isFetchingData,
      isError: store.isErrorFetchingData,
      LEFT,
      RIGHT,
      uploadImageSuccess,
      imImageUploadLoading: store.isLoading,
      isImageUploaded: !!anyRecord(store.uploadedImageResponse)?.uploaded,
    },
    actions: {
      onImagesSubmit,
      onImageCancelled: (id: string) => setUploadedImages((photos) => photos.filter((photo) => photo.id !== id)),
      onSubmit,
      handleToggleBottomSheet: () => setToggleBottomSheet((isOpen) => !isOpen),
      handleBack,
      getImageUploadData,
      setUploadedImages,
      startAfresh,
    },
  };
}

export type IUploadImages = ReturnType<typeof useUploadImages>;
