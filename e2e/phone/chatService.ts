/*
 * Plays both sides of the chat service in memory: `answer` gives the bodies for requests to the
 * host that `isAt` knows, and socket traffic goes through `#send` and `#tell` to the script as
 * events. `connect` has to come before `call`, since every event carries the socket id that it
 * keeps.
 */
import { MEERAS_PATIENTS } from '../../backend/features/second-opinion/booking/patientRecords.ts';
import type { Clock } from './clock.ts';
import type { Script } from './script.ts';

const HOST = 'stand-in.apiclient-in.cometchat.io';
const SETTINGS = {
  CLIENT_API_HOST: HOST,
  CHAT_API_VERSION: 'v3.0',
  CHAT_HOST: 'chat.cometchat.io',
  CHAT_WSS_PORT: '443',
  ANALYTICS_PING_DISABLED: true,
};

const PATIENT = { uid: String(MEERAS_PATIENTS[0].id), name: 'Meera', authToken: 'token' };
const DOCTOR = { uid: '7', name: 'Dr. Rao' };
const BETWEEN_THEM = { sender: DOCTOR.uid, receiver: PATIENT.uid, receiverType: 'user' };

const user = (entity: object) => ({ entity, entityType: 'user' });

/** The service's message of a call that has come to this. */
function callThat(status: 'initiated' | 'ongoing') {
  const entities = { sender: user(DOCTOR), receiver: user(PATIENT) };
  // The session and the message id are fixed, so the call that rings as `initiated` and the one
  // that `answer` gives as `ongoing` are the same.
  const on = { entity: { sessionid: 'call', status, data: { entities } }, entityType: 'call' };
  const data = { action: status, entities: { by: user(DOCTOR), for: user(PATIENT), on } };
  return { ...BETWEEN_THEM, id: '1', category: 'call', type: 'video', data };
}

/** Plays the outside chat service for its kit, as far as a doctor's call needs it. */
export class ChatService {
  readonly #clock: Clock;
  readonly #script: Script;
  #socket = 0;

  constructor(script: Script, clock: Clock) {
    this.#script = script;
    this.#clock = clock;
  }

  readonly isAt = (url: URL): boolean => url.hostname === HOST;

  answer({ pathname }: URL): object {
    // `/v3.0/groups/7/messages` starts with an empty piece and the version, which are skipped;
    // `what` is then `groups` and `id` is `7`.
    const [, , what, id] = pathname.split('/');
    const found: Record<string, object> = {
      me: PATIENT,
      settings: SETTINGS,
      groups: pathname.endsWith('/messages') ? [] : { guid: id, name: DOCTOR.name, type: 'private' },
      calls: callThat('ongoing'),
    };
    // A path that isn't listed gets empty data rather than an error.
    return { data: found[what ?? ''] ?? {}, meta: { pagination: {}, cursor: {} } };
  }

  #tell(event: string, body: object = {}): void {
    // The clock waits at least a millisecond, so `connect` has returned before its `websocketOpen`
    // comes. The id is read only then, not when the event is set.
    this.#clock.set(() => this.#script.emit(event, { id: this.#socket, ...body }));
  }

  #send(message: object): void {
    this.#tell('websocketMessage', { type: 'text', data: JSON.stringify(message) });
  }

  /** What the phone opens a lasting connection with. */
  readonly sockets = {
    connect: (_url: string, _protocols: unknown, _options: unknown, id: number): void => {
      this.#socket = id;
      this.#tell('websocketOpen');
    },
    // The kit only asks whether anybody is there.
    send: (): void => this.#send({ action: 'pong' }),
    close: (): void => undefined,
  };

  /** The doctor's. */
  call(): void {
    this.#send({ ...BETWEEN_THEM, type: 'message', deviceId: 'doctor', body: callThat('initiated') });
  }
}
