import type { Clock } from './clock.ts';
import type { Script } from './script.ts';

/** Milliseconds for which Android waits. */
const PATIENCE = 300_000;

/** The text messages that are meant for the app. Android hands it one each time that it asks. */
export class Inbox {
  readonly #clock: Clock;
  readonly #script: Script;
  #waiting: number | undefined;

  constructor(script: Script, clock: Clock) {
    this.#script = script;
    this.#clock = clock;
  }

  open(): void {
    this.#clock.clear(this.#waiting);
    this.#waiting = this.#clock.set(() => this.receive('Timeout Error.'), PATIENCE);
  }

  receive(text: string): void {
    if (this.#waiting === undefined) return;
    this.#clock.clear(this.#waiting);
    this.#waiting = undefined;
    this.#script.emit('com.faizalshap.otpVerify:otpReceived', text);
  }
}
