import { type Backend, createBackend } from '../../backend/app.ts';
import type { Brand } from '../../backend/data/brands.ts';
import { bundleIdFor } from '../../src/platform/device/bundleId.ts';
import { ChatService } from './chatService.ts';
import { Clock } from './clock.ts';
import { complaintsAbout } from './complaints.ts';
import { type Controls, createControls } from './controls.ts';
import { Inbox } from './inbox.ts';
import { installModules } from './modules/index.ts';
import type { Answer, Circumstances, Device, Platform } from './modules/types.ts';
import { Script } from './script.ts';
import { Silence } from './silence.ts';
import { Views } from './views.ts';

const INSETS: Record<Platform, Device['insets']> = {
  android: { top: 24, right: 0, bottom: 24, left: 0 },
  ios: { top: 47, right: 0, bottom: 34, left: 0 },
};

interface Options extends Circumstances {
  platform: Platform;
  /** The script that a phone of this platform gets. */
  bundle: string;
  brand: Brand;
  /** The calls of native modules that are never answered. */
  silent?: RegExp;
}

/** Runs the app over a native side that is played, with a back end of its own. The whole process follows its clock. */
export class Phone {
  /** What went wrong, with the screen on which it did so first. */
  readonly faults = new Map<string, string>();
  /** What the app has had the phone do, such as "leaves the app". */
  readonly deeds: string[] = [];
  /** What the outside services' kits were told, in a build that has them. */
  readonly heard: [service: string, ...words: unknown[]][] = [];
  readonly device: Device;
  readonly backend: Backend;
  readonly clock: Clock;
  readonly script: Script;
  readonly views: Views;
  readonly controls: Controls;
  readonly inbox: Inbox;
  readonly chat: ChatService;
  readonly silence: Silence;
  readonly #fonts = new Set<string>();

  constructor({ platform, bundle, brand, silent, ...circumstances }: Options) {
    const window = { width: 390, height: 844 };
    this.device = { ...circumstances, platform, bundleId: bundleIdFor(brand), window, insets: INSETS[platform] };
    this.silence = new Silence(silent);
    this.clock = new Clock(this.report);
    this.clock.install(globalThis);
    this.backend = createBackend({ brand, log: (line) => this.report(`The back end: ${line}`) });
    this.script = new Script(this.clock, this.report);
    this.views = new Views(this.script, this.clock, window);
    this.controls = createControls(this);
    this.inbox = new Inbox(this.script, this.clock);
    this.chat = new ChatService(this.script, this.clock);
    const { device, inbox, chat, clock, script, views, silence, report } = this;
    const hear = (service: string, ...words: unknown[]) => void this.heard.push([service, ...words]);
    const note = (deed: string) => void this.deeds.push(deed);
    const [fonts, ask] = [this.#fonts, this.#ask];
    installModules({ device, inbox, chat, clock, script, views, silence, report, note, hear, fonts, ask });
    this.script.run(bundle);
    this.script.call('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  readonly report = (fault: unknown): void => {
    const text = String((fault as Error | undefined)?.stack ?? fault);
    if (!this.faults.has(text)) this.faults.set(text, this.bridge?.currentRoute() ?? 'the start');
  };

  /** There once the app has started. */
  get bridge(): typeof testBridge | undefined {
    return this.script.globals.testBridge as typeof testBridge | undefined;
  }

  /** Judges all that is drawn. */
  inspect(): void {
    // Without its fonts and pictures no page can be right.
    if (this.silence.unanswered.size > 0) return;
    const { device, views, controls } = this;
    for (const complaint of complaintsAbout({ device, views, controls, fonts: this.#fonts })) this.report(complaint);
  }

  readonly #ask = (request: Request): Promise<Answer> => {
    const { signal } = request;
    const url = new URL(request.url);
    if (this.device.hasChat && this.chat.isAt(url)) {
      const bytes = Buffer.from(JSON.stringify(this.chat.answer(url)));
      return Promise.resolve({ status: 200, headers: { 'content-type': 'application/json' }, bytes });
    }
    // What belongs to others can't be reached.
    if (this.device.isOffline || url.hostname !== 'localhost')
      return Promise.reject(new TypeError('Network request failed'));
    const answer = this.clock.standStillFor(async () => {
      const response = await this.backend.fetch(request);
      const headers = Object.fromEntries(response.headers);
      return { status: response.status, headers, bytes: Buffer.from(await response.arrayBuffer()) };
    });
    const abandoned = new Promise<never>((_, reject) => {
      signal.addEventListener('abort', () => reject(signal.reason), { once: true });
    });
    return Promise.race([answer, abandoned]);
  };
}
