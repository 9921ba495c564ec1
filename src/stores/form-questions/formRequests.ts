import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource, postResource } from '@/core/http';
import { anyRecord, flag, identifier, record, type Shaped } from '@/core/shape';
import { analytics } from '@/utils/analytics';

import type { IFormProgress } from './form';
import { arrivingStep, type FormId, type IArrivingStep } from './step';

export interface FormQuestionsRequest extends IFormProgress {
  source: string;
  rawDetails?: Readonly<Record<string, unknown>>;
  version: string;
  reportVersion: string;
}

/** The back end's own "no" with status 200, in its words. */
export class StepRefusal extends Error {}

/** Rejects when the answer is a refusal or brings no step. */
export async function fetchStep(body: FormQuestionsRequest, endpointVersion: string): Promise<IArrivingStep> {
  const { isError, status, message, data } = await postResource(API_URL.FORM_QUESTIONS(endpointVersion), body);
  if (isError || status === false) throw new StepRefusal(message);
  const step = arrivingStep(anyRecord(data)?.data) ?? arrivingStep(data);
  if (step && Object.keys(arrivingStep.fields).some((field) => field in step)) return step;
  throw new Error('The answer holds no step of a form.');
}

export const lastForm = record({ formId: identifier, completed: flag });

/** Null when the back end can't tell. */
export async function fetchLastForm(source: string): Promise<Shaped<typeof lastForm> | null> {
  try {
    const { isError, data } = await fetchResource(API_URL.FETCH_LAST_FORM_ID, { params: { source } });
    const found = isError ? undefined : lastForm(data);
    if (found) analytics.push({ lastFormIdData: data });
    return found ?? null;
  } catch (error) {
    logError(error, { context: 'fetchLastForm' });
    return null;
  }
}

/** Makes the form the logged-in customer's. A failure holds nobody up. */
export async function postClaim(formId: FormId | null, type: string): Promise<void> {
  await postResource(API_URL.CLAIM_FORM, { formId, type }).catch((error) => logError(error, { context: 'claimForm' }));
}
