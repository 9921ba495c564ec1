import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource, type IAnswer, postResource, readFailure } from '@/core/http';
import { showToast } from '@/core/toast';
import { isTrustedWithLogin } from '@/session/own-addresses';

import { TOAST_TYPE } from './constants';

/** The back end's answer, or what is known of a call that failed. */
export interface IUploadOutcome extends IAnswer {
  error?: unknown;
  errorMsg?: string;
}

export interface IFormUpload {
  scheduleToken?: string;
  formData: FormData;
}
export type JsonUpload = Readonly<Record<string, unknown>> & { endpoint?: string };
export type UploadDataQuery = Readonly<Record<string, string>>;

const SOMETHING_WENT_WRONG = 'Something went wrong, please try again later.';
/** Two photos in full size, on a slow connection. */
const UPLOAD_OPTIONS = { maxBodyLength: Infinity, maxContentLength: Infinity, timeout: 5 * 60_000 };

/** Gives the back end's reason, where there is one. */
async function outcomeOf(call: Promise<IAnswer>): Promise<IUploadOutcome> {
  try {
    return await call;
  } catch (error) {
    const { answer } = readFailure(error);
    logError(error);
    return { isError: true, error, data: answer ?? {}, errorMsg: answer?.message || SOMETHING_WENT_WRONG };
  }
}

async function toldIfFailed(call: Promise<IAnswer>): Promise<IUploadOutcome> {
  const outcome = await outcomeOf(call);
  const { error, errorMsg } = outcome;
  if (errorMsg && !readFailure(error).hasCustomerLeft) showToast({ type: TOAST_TYPE, text1: errorMsg });
  return outcome;
}

export const uploadImagesApi = ({ scheduleToken, formData }: IFormUpload) =>
  toldIfFailed(
    postResource(API_URL.UPLOAD_IMAGES({ scheduleToken }), formData, {
      ...UPLOAD_OPTIONS,
      headers: { 'Content-Type': 'multipart/form-data' },
    }),
  );

/** A patient's photos go to our own hosts only, whatever the page names. */
export function uploadImagesHabitApi(body: JsonUpload): Promise<IUploadOutcome> {
  const url = body.endpoint || API_URL.MULTIPLE_IMAGE_UPLOAD;
  return toldIfFailed(
    isTrustedWithLogin(url)
      ? postResource(url, body, UPLOAD_OPTIONS)
      : Promise.reject(new Error('The photos would go to a foreign host.')),
  );
}

/** The page for photos says itself that it lacks these. Chats and reports only have them ready, for a step that may never come. */
export const getImageUploadData = (query: UploadDataQuery) =>
  outcomeOf(fetchResource(API_URL.GET_IMAGE_UPLOAD_DATA(new URLSearchParams(query).toString())));
