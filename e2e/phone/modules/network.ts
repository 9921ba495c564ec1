/*
 * Takes the requests of React Native's networking module, turns each into a standard `Request` and
 * passes it to `ask`. Android and iOS call `sendRequest` with different arguments, but both end in
 * `send`, which emits the answer as the events that XMLHttpRequest in React Native listens for.
 * Every event carries the request's id, and `calls` holds the requests under way by that id so
 * that they can be aborted.
 */
import type { Modules, NativeSide } from './types.ts';

interface Sent {
  method: string;
  url: string;
  headers: Record<string, string>;
  data?: { string?: string; base64?: string; formData?: Part[] };
  responseType: string;
  timeout: number;
}

interface Part {
  fieldName: string;
  string?: string;
  uri?: string;
  headers: Record<string, string>;
}

const nothing = () => undefined;

/**
 * A GET or HEAD gets no body, because the constructor of `Request` throws when it is given one.
 * Otherwise base64 goes before a form, and a form before plain text.
 */
function bodyOf({ method, data }: Sent): BodyInit | undefined {
  if (!data || /^(GET|HEAD)$/i.test(method)) return undefined;
  if (data.base64) return Buffer.from(data.base64, 'base64');
  if (!data.formData) return data.string;
  const form = new FormData();
  for (const { fieldName, string, uri = '', headers } of data.formData) {
    if (string !== undefined) form.append(fieldName, string);
    else form.append(fieldName, new Blob(['a photo'], { type: headers['content-type'] }), uri.split('/').at(-1));
  }
  return form;
}

/** Requests go straight to the back end, which runs beside the phone. */
export function networkModules({ device, clock, ask, report, script: { emit } }: NativeSide): Modules {
  const calls = new Map<number, AbortController>();
  // Used on iOS only, where the native side gives out the ids. On Android the app brings its own.
  let lastId = 0;

  async function send(id: number, sent: Sent): Promise<void> {
    const headers = new Headers();
    for (const [name, value] of Object.entries(sent.headers)) {
      // Such a header is reported and left out, while the request still goes on.
      if (typeof value !== 'string') report(`The header "${name}" of ${sent.url} is no text.`);
      // The phone writes the kind of a form itself, with the form's own separator.
      else if (!(sent.data?.formData && /^content-type$/i.test(name))) headers.set(name, value);
    }
    const call = new AbortController();
    calls.set(id, call);
    // A timeout of 0 sets no alarm, so the request may take as long as it likes.
    const limit = sent.timeout && clock.set(() => call.abort(new Error('timeout')), sent.timeout);
    try {
      const { method, url } = sent;
      // Built inside the `try`, so that a bad address or body also ends in a completion event and
      // the app isn't left waiting.
      const request = new Request(url, { method, headers, body: bodyOf(sent), signal: call.signal });
      const { status, headers: answered, bytes } = await ask(request);
      // The order matters: status and headers first, then the data, then the end, after which the
      // app expects nothing more for this id.
      emit('didReceiveNetworkResponse', [id, status, answered, url]);
      emit('didReceiveNetworkData', [id, bytes.toString(sent.responseType === 'text' ? 'utf8' : 'base64')]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error), call.signal.aborted]);
    } finally {
      // Runs after success and failure alike. Otherwise the alarm would stay on the clock and the
      // finished request in `calls`.
      clock.clear(limit);
      calls.delete(id);
    }
  }

  const android = {
    sendRequest: (
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      data: Sent['data'],
      responseType: string,
      _inParts: boolean,
      timeout: number,
    ) => void send(id, { method, url, headers: Object.fromEntries(headers), data, responseType, timeout }),
  };
  const ios = {
    sendRequest: (sent: Sent, hear: (id: number) => void) => {
      lastId += 1;
      // The app must know the id before `send` starts, or it could not tell whose events they are.
      hear(lastId);
      void send(lastId, sent);
    },
  };
  return {
    Networking: {
      ...(device.platform === 'android' ? android : ios),
      // Does nothing for an id that has ended, since `send` has removed it by then.
      abortRequest: (id: number) => calls.get(id)?.abort(),
      clearCookies: (hear: (wereThere: boolean) => void) => hear(true),
      addListener: nothing,
      removeListeners: nothing,
    },
    BlobModule: {
      getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }),
      addNetworkingHandler: nothing,
      addWebSocketHandler: nothing,
      removeWebSocketHandler: nothing,
      release: nothing,
      createFromParts: nothing,
    },
  };
}
