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

/** Tells the customer what became of it, and answers whether it was accepted. */
export async function postAndTell(url: string, body: object, failureText: string): Promise<boolean> {
  try {
    const { status, message } = await postResource(url, body);
    if (status !== true) toast('warning', message || failureText);
    else if (message) toast('success', message);
    return status === true;
  } catch (error) {
    apiErrorToastAndEvent({ error, showToast: true, toastMsg: readFailure(error).answer?.message || failureText });
    return false;
  }
}
