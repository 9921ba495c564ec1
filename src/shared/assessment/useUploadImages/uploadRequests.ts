import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource, type IAnswer, postResource, readFailure } from '@/core/http';
import { isTrustedWithLogin } from '@/session/own-addresses';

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
/** Follows the reason why photos weren't taken. */
const WAY_OUT = ' or upload different images';
/** Two photos in full size, on a slow connection. */
const UPLOAD_OPTIONS = { maxBodyLength: Infinity, maxContentLength: Infinity, timeout: 5 * 60_000 };

/** Gives the back end's reason, where there is one. */
async function outcomeOf(call: Promise<IAnswer>, wayOut = ''): Promise<IUploadOutcome> {
  try {
    return await call;
  } catch (error) {
    const { answer } = readFailure(error);
    logError(error);
    const errorMsg = answer?.message ? answer.message + wayOut : SOMETHING_WENT_WRONG;
    return { isError: true, error, data: answer ?? {}, errorMsg };
  }
}

export const uploadImagesApi = ({ scheduleToken, formData }: IFormUpload) =>
  outcomeOf(
    postResource(API_URL.UPLOAD_IMAGES({ scheduleToken }), formData, {
      ...UPLOAD_OPTIONS,
      headers: { 'Content-Type': 'multipart/form-data' },
    }),
    WAY_OUT,
  );

/** A patient's photos go to our own hosts only, whatever the page names. */
export function uploadImagesHabitApi(body: JsonUpload): Promise<IUploadOutcome> {
  const url = body.endpoint || API_URL.MULTIPLE_IMAGE_UPLOAD;
  return outcomeOf(
    isTrustedWithLogin(url)
      ? postResource(url, body, UPLOAD_OPTIONS)
      : Promise.reject(new Error('The photos would go to a foreign host.')),
    WAY_OUT,
  );
}

export const getImageUploadData = (query: UploadDataQuery) =>
  outcomeOf(fetchResource(API_URL.GET_IMAGE_UPLOAD_DATA(new URLSearchParams(query).toString())));
