/*
 * Keeps the state of photo uploads in one store for the whole app and runs the requests that
 * change it. Each operation marks the store as busy, waits for the back end, and writes the result
 * only if the customer who asked is still there. When that customer leaves, the store goes back to
 * its first state. Screens read the state and get the operations through one hook.
 */
import { create } from 'zustand';

import type { IAnswer } from '@/core/http';
import { showToast } from '@/core/toast';
import { watchCustomer, whenCustomerLeaves } from '@/session/customer';

import { TOAST_TYPE } from './constants';
import { type IImageUploadData, imageUploadData } from './imageUploadData';
import * as requests from './uploadRequests';

interface IUploadState {
  /** Of the last upload that succeeded. */
  uploadedImageResponse: unknown;
  uploadFailed: boolean;
  /** From the start of an upload to the next end of one. */
  isLoading: boolean;
  imageUploadData: IImageUploadData | null;
  isFetchingData: boolean;
  isErrorFetchingData: boolean;
}

interface IUploadSetters {
  setUploadedImageResponse: (response: unknown) => void;
  setImageUploadData: (data: IImageUploadData | null) => void;
  setUploadFailed: (flag?: boolean) => void;
  setIsLoading: (flag?: boolean) => void;
  setIsFetchingData: (flag?: boolean) => void;
  setIsErrorFetchingData: (flag?: boolean) => void;
}

const UNUSED: IUploadState = {
  uploadedImageResponse: null,
  uploadFailed: false,
  isLoading: false,
  imageUploadData: null,
  isFetchingData: false,
  isErrorFetchingData: false,
};

export const useUploadedImagesStore = create<IUploadState & IUploadSetters>((set) => ({
  ...UNUSED,
  // Ends the loading in the same update, so no render sees the answer while `isLoading` is still
  // true. `setUploadFailed` does likewise.
  setUploadedImageResponse: (uploadedImageResponse) => set({ uploadedImageResponse, isLoading: false }),
  setImageUploadData: (data) => set({ imageUploadData: data }),
  setUploadFailed: (flag) => set({ uploadFailed: !!flag, isLoading: false }),
  setIsLoading: (flag) => set({ isLoading: !!flag }),
  setIsFetchingData: (flag) => set({ isFetchingData: !!flag }),
  setIsErrorFetchingData: (flag) => set({ isErrorFetchingData: !!flag }),
}));

/**
 * `setState` merges, so the setters, which aren't part of `UNUSED`, survive the reset.
 */
const forgetUploads = () => useUploadedImagesStore.setState(UNUSED);
const hasSucceeded = ({ data, isError }: IAnswer) => !!data && !isError;

/** Registers here and not at start, which would load this file for everybody. The same function counts once. */
function watchAsker() {
  whenCustomerLeaves(forgetUploads);
  return watchCustomer();
}

/** Resolves to a `message` on failure, and to nothing when the customer has left. */
async function upload(
  send: () => Promise<requests.IUploadOutcome>,
  keptOf: (answer: IAnswer) => unknown,
): Promise<IAnswer | undefined> {
  const store = useUploadedImagesStore.getState();
  const isAskerStillHere = watchAsker();
  store.setUploadFailed(false);
  // Has to follow `setUploadFailed`, which sets `isLoading` to false.
  store.setIsLoading(true);
  const outcome = await send();
  // By now `forgetUploads` has cleared the store. Writing here would show one customer's upload to
  // the next.
  if (!isAskerStillHere()) return undefined;
  if (!hasSucceeded(outcome)) {
    store.setUploadFailed(true);
    return { message: outcome.errorMsg || 'Image Upload failed' };
  }
  store.setUploadedImageResponse(keptOf(outcome));
  return outcome;
}

const uploadImages = (form: requests.IFormUpload) =>
  upload(
    () => requests.uploadImagesApi(form),
    ({ data }) => data,
  );
/**
 * Keeps the whole answer in the store, where `uploadImages` keeps just its `data`.
 */
const uploadImagesHabit = (body: requests.JsonUpload) =>
  upload(
    () => requests.uploadImagesHabitApi(body),
    (answer) => answer,
  );

async function getImageUploadData(query: requests.UploadDataQuery): Promise<IAnswer | undefined> {
  const store = useUploadedImagesStore.getState();
  // While one query is on its way, a second gets nothing back and sends nothing.
  if (store.isFetchingData) return undefined;
  const isAskerStillHere = watchAsker();
  store.setIsFetchingData(true);
  store.setIsErrorFetchingData(false);
  const outcome = await requests.getImageUploadData(query);
  if (!isAskerStillHere()) return undefined;
  showToast({ type: TOAST_TYPE, text1: outcome.errorMsg });
  // An answer that arrives but that `imageUploadData` can't read counts as an error too, and the
  // data stored before stays as it is.
  const data = hasSucceeded(outcome) ? imageUploadData(outcome.data) : undefined;
  if (data) store.setImageUploadData(data);
  else store.setIsErrorFetchingData(true);
  store.setIsFetchingData(false);
  return data && outcome;
}

const operations = { uploadImages, uploadImagesHabit, getImageUploadData };

/**
 * Subscribes to the whole store, so every change in it renders the calling component again. The
 * operations are the same object each time.
 */
export function useImagesUpload(): readonly [IUploadState, typeof operations] {
  return [useUploadedImagesStore(), operations];
}
