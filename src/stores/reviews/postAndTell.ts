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

type Kind = 'question' | 'review';

async function post(kind: Kind, url: string, body: object): Promise<boolean> {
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
