import { type Backend, createBackend } from '../backend/app.ts';
import { ONE_TIME_PASSWORD } from '../backend/data/people.ts';

export interface Reply {
  status: number;
  isError: boolean;
  message: string;
  /** As the back end sent it; tests say by their expectations what they count on. */
  data?: Record<string, unknown>;
}

export interface Phone {
  ask: (method: string, path: string, body?: object) => Promise<Reply>;
  logIn: (phoneNumber: string, details?: object) => Promise<Reply>;
  /** What it remembers of earlier answers, and sends. */
  headers: { tljwt: string; tlrefreshtoken: string; cartid: string };
}

/** Asks the back end as an installed app does. */
export function createPhone(backend: Pick<Backend, 'fetch'> = createBackend({ brand: 'ZV' })): Phone {
  const headers = { tljwt: '', tlrefreshtoken: '', cartid: '' };

  async function ask(method: string, path: string, body?: object): Promise<Reply> {
    const request = new Request(`http://stand.in/portal/${path}`, {
      method,
      headers: { ...headers, 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    const answer = await backend.fetch(request);
    headers.tljwt = answer.headers.get('tljwt') ?? headers.tljwt;
    headers.tlrefreshtoken = answer.headers.get('tlrefreshtoken') ?? headers.tlrefreshtoken;
    return { ...((await answer.json()) as Reply), status: answer.status };
  }

  return {
    ask,
    headers,
    async logIn(phoneNumber, details) {
      await ask('POST', 'auth/send-otp', { phoneNumber });
      return ask('POST', 'auth/V2/verify-otp', { ...details, phoneNumber, otp: ONE_TIME_PASSWORD });
    },
  };
}
