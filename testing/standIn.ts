import type { Backend } from '../backend/app.ts';
import { createBackend } from '../backend/app.ts';
import type { Brand } from '../backend/data/brands.ts';

export interface ReceivedRequest {
  method: string;
  /** Without host and query. */
  path: string;
  url: string;
  headers: Record<string, string>;
  /** A record when it came as JSON, else the text. */
  body: unknown;
}

export interface StandIn {
  fetch: (input: RequestInfo | URL, init?: RequestInit) => Promise<Response>;
  faults: Backend['faults'];
  configure: Backend['configure'];
  doctorOf: Backend['doctorOf'];
  setExpertStatus: Backend['setExpertStatus'];
  /** Everything asked so far, in order. */
  requests: ReceivedRequest[];
}

async function describe(request: Request): Promise<ReceivedRequest> {
  const { method, url } = request;
  const body = await request.clone().text();
  const isJson = request.headers.get('content-type')?.startsWith('application/json');
  return {
    method,
    path: new URL(url).pathname,
    url,
    headers: Object.fromEntries(request.headers),
    body: isJson && body ? JSON.parse(body) : body,
  };
}

/** The back end inside a test, behind a function that is called like `fetch`. */
export function createStandIn(brand: Brand = 'ZV', backend = createBackend({ brand })): StandIn {
  const requests: ReceivedRequest[] = [];

  async function fetch(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
    const request = new Request(input, init);
    // The request's own copy of it may be lost to garbage collection.
    const signal = init?.signal ?? request.signal;
    requests.push(await describe(request));
    signal.throwIfAborted();
    // The handlers don't watch the signal, and a time-out would never end a request that nobody answers.
    const abandoned = new Promise<never>((_, reject) => {
      signal.addEventListener('abort', () => reject(signal.reason), { once: true });
    });
    return Promise.race([backend.fetch(request), abandoned]);
  }

  return {
    fetch,
    faults: backend.faults,
    configure: backend.configure,
    setExpertStatus: backend.setExpertStatus,
    doctorOf: backend.doctorOf,
    requests,
  };
}
