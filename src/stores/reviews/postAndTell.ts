import { noop } from 'es-toolkit';

import { postResource } from '@/core/http';
import { change } from '@/session/changes';
import type { IBaseProduct } from '@/utils/product';

/** What a review or a question is about. */
export interface ISubject {
  /** The key under which the page asked for the product. */
  id?: string;
  product?: IBaseProduct;
}

/** Tells the customer what became of it, and answers whether it was accepted. */
export async function postAndTell(kind: 'question' | 'review', url: string, body: object): Promise<boolean> {
  const outcome = await change({
    what: kind,
    request: () => postResource(url, body),
    takeIn: ({ status }) => status === true,
    // It shows once somebody has read it.
    refetch: noop,
    failureText: `Unable to submit ${kind}`,
    unheardText: `The connection was lost. Your ${kind} may have arrived already, so please wait a little before you send it again.`,
    isAnnounced: true,
  });
  return outcome === 'done';
}
