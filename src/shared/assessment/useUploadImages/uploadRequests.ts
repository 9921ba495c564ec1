import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource, type IAnswer, type IFailure, postResource, readFailure } from '@/core/http';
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

async function toldIfFailed(
  call: Promise<IAnswer>,
  textOf: (failure: IFailure) => string | undefined,
): Promise<IUploadOutcome> {
  try {
    return await call;
  } catch (error) {
    const failure = readFailure(error);
    const errorMsg = textOf(failure) || SOMETHING_WENT_WRONG;
    logError(error);
    if (!failure.hasCustomerLeft) showToast({ type: TOAST_TYPE, text1: errorMsg });
    return { isError: true, error, data: failure.answer ?? {}, errorMsg };
  }
}

const uploadFailureText = ({ message }: IFailure) => message && `${message} or upload different images`;

export const uploadImagesApi = ({ scheduleToken, formData }: IFormUpload) =>
  toldIfFailed(
    postResource(API_URL.UPLOAD_IMAGES({ scheduleToken }), formData, {
      ...UPLOAD_OPTIONS,
      headers: { 'Content-Type': 'multipart/form-data' },
    }),
    uploadFailureText,
  );

/** A patient's photos go to our own hosts only, whatever the page names. */
export function uploadImagesHabitApi(body: JsonUpload): Promise<IUploadOutcome> {
  const url = body.endpoint || API_URL.MULTIPLE_IMAGE_UPLOAD;
  return isTrustedWithLogin(url)
    ? toldIfFailed(postResource(url, body, UPLOAD_OPTIONS), uploadFailureText)
    : toldIfFailed(Promise.reject(new Error('The photos would go to a foreign host.')), () => undefined);
}

export const getImageUploadData = (query: UploadDataQuery) =>
  toldIfFailed(
    fetchResource(API_URL.GET_IMAGE_UPLOAD_DATA(new URLSearchParams(query).toString())),
    ({ answer }) => answer?.message,
  );
