import { postResource, readFailure } from '@/core/http';
import { toast } from '@/core/toast';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';
import type { IBaseProduct } from '@/utils/product';

/** What a review or a question is about. */
export interface ISubject {
  /** The key under which the page asked for the product. */
  id?: string;
  product?: IBaseProduct;
}

type Kind = 'question' | 'review';

async function post(kind: Kind, url: string, body: object): Promise<boolean> {
  const failureText = `Unable to submit ${kind}`;
  try {
    const { status, message } = await postResource(url, body);
    if (status === true) toast('success', message);
    else toast('warning', message || failureText);
    return status === true;
  } catch (error) {
    const toastMsg = readFailure(error).answer?.message || failureText;
    apiErrorToastAndEvent({ error, toastMsg, showToast: true });
    return false;
  }
}

/** By their contents. */
const underWay = new Map<string, Promise<boolean>>();

/**
 * Tells the customer what became of it, and answers whether it was accepted. The review's sheet keeps its text, and who
 * sends that once more during a long wait has sent it once.
 */
export function postAndTell(kind: Kind, url: string, body: object): Promise<boolean> {
  const contents = JSON.stringify([url, body]);
  const answer = underWay.get(contents) ?? post(kind, url, body).finally(() => underWay.delete(contents));
  underWay.set(contents, answer);
  return answer;
}
