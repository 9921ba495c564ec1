import { type Backend, createBackend } from '../../backend/app.ts';
import type { Brand } from '../../backend/data/brands.ts';
import { Clock } from './clock.ts';
import { complaintsAbout, coverOf, isTrap } from './complaints.ts';
import { installExpo } from './modules/expo.ts';
import { libraryModules } from './modules/libraries.ts';
import { networkModules } from './modules/network.ts';
import { reactNativeModules } from './modules/reactNative.ts';
import { emptyStorage, storageModules } from './modules/storage.ts';
import type { Answer, Device, Modules, NativeSide, Platform } from './modules/types.ts';
import { workletModules } from './modules/worklets.ts';
import { createNativeViews, type NativeViews } from './nativeViews.ts';
import { Script } from './script.ts';
import { Silence } from './silence.ts';
import { Views } from './views.ts';

/** What a release has none of, and the app asks for all the same. */
const ABSENT = [
  // React Native's older ways, and the tools of a developer's build.
  ...['NativeUnimoduleProxy', 'NativeModulesProxy', 'PlatformLocalStorage', 'RNC_AsyncSQLiteDBStorage'],
  ...['ExpoUpdates', 'EXDevLauncher', 'ExpoGo', 'ExpoObserve', 'RNEdgeToEdge', 'GokwikCheckout'],
  // They have views or tasks of their own, and nothing to call.
  ...['ExpoFontUtils', 'ExpoStatusBar', 'RNSModule'],
];

const BUNDLE_IDS: Record<Brand, string> = {
  ZV: 'com.zorvan.app.staging',
  RV: 'com.ravelle.app.staging',
  YL: 'com.yulani.app.staging',
};

const INSETS: Record<Platform, Device['insets']> = {
  android: { top: 24, right: 0, bottom: 24, left: 0 },
  ios: { top: 47, right: 0, bottom: 34, left: 0 },
};

interface Options {
  platform: Platform;
  brand?: Brand;
  link?: string;
  bundle: string;
  /** The calls of native modules that aren't answered the first time. */
  silent?: RegExp;
}

export class Phone {
  /** What went wrong, with the screen on which it did so first. */
  readonly faults = new Map<string, string>();
  readonly deeds: unknown[][] = [];
  readonly silence: Silence;
  readonly fonts = new Set<string>();
  readonly clock: Clock;
  readonly script: Script;
  readonly views: Views;
  readonly nativeViews: NativeViews;
  readonly backend: Backend;
  readonly device: Device;
  readonly #callables = new Map<string, () => Record<string, (...words: unknown[]) => unknown>>();

  constructor({ platform, brand = 'ZV', link, bundle, silent }: Options) {
    this.silence = new Silence(silent);
    this.device = {
      platform,
      bundleId: BUNDLE_IDS[brand],
      link: link ?? null,
      window: { width: 390, height: 844 },
      insets: INSETS[platform],
    };
    this.clock = new Clock(this.report);
    this.clock.install(globalThis);
    this.backend = createBackend({ brand, log: (line) => this.report(`back end: ${line}`) });
    this.script = new Script(this.clock, this.report);
    this.views = new Views(this.script, this.clock, this.device.window);
    this.nativeViews = createNativeViews({ ...this, ...this.device });
    this.#installNativeSide();
    this.script.run(bundle);
    this.call('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  readonly report = (fault: unknown): void => {
    const text = String((fault as Error | undefined)?.stack ?? fault);
    if (!this.faults.has(text)) this.faults.set(text, this.route() ?? 'the start');
  };

  route(): string | undefined {
    const { testBridge: bridge } = this.script.globals as { testBridge?: typeof testBridge };
    return bridge?.currentRoute();
  }

  /** Calls a module of the script that it has registered for the native side. */
  call(module: string, method: string, ...words: unknown[]): void {
    this.script.try(() => this.#callables.get(module)!()[method]!(...words.map((word) => this.script.give(word))));
  }

  readonly emit = (event: string, body?: unknown): void => this.call('RCTDeviceEventEmitter', 'emit', event, body);

  /** Looks at all that is drawn. */
  inspect(): void {
    // Without its fonts and pictures a page can't be judged.
    if (this.silence.unanswered.size > 0) return;
    const shown = new Set(this.nativeViews.shown().map(({ tag }) => tag));
    const scene = { ...this.device, views: this.views, shown, fonts: this.fonts };
    for (const complaint of complaintsAbout(scene)) this.report(complaint);
    if (isTrap(scene)) this.report('Nothing leads back from here');
    const field = this.nativeViews.focused();
    const cover = field && coverOf(field, scene, this.nativeViews.keyboardTop());
    if (cover) this.report(cover);
  }

  /** The back end runs beside the phone. */
  readonly #ask = (request: Request): Promise<Answer> => {
    const { signal } = request;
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

  #installNativeSide(): void {
    const { script, clock } = this;
    const native: NativeSide = {
      device: this.device,
      clock,
      script,
      views: this.views,
      fonts: this.fonts,
      silence: this.silence,
      emit: this.emit,
      ask: this.#ask,
      report: this.report,
      note: (...deed) => void this.deeds.push(deed),
    };
    const storage = emptyStorage();
    const modules: Modules = {
      ...reactNativeModules(native),
      ...networkModules(native),
      ...storageModules(storage),
      ...libraryModules(native, storage),
      ...workletModules(native),
    };
    const opened = new Map<string, unknown>();
    const open = (name: string) => {
      const module = name in modules ? modules[name] : undefined;
      if (module === undefined && !ABSENT.includes(name))
        this.report(`The app asks for the native module "${name}", which nobody has told this phone of.`);
      if (!module) return null;
      const made = opened.get(name) ?? script.give(this.silence.over(name, module));
      opened.set(name, made);
      return made;
    };
    installExpo(native, storage, ABSENT);
    Object.assign(script.globals, {
      __turboModuleProxy: open,
      nativeModuleProxy: new Proxy({}, { get: (_, name) => (typeof name === 'string' ? open(name) : undefined) }),
      __nativeComponentRegistry__hasComponent: () => true,
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, get: () => never) => this.#callables.set(name, get),
      RN$handleException: (error: unknown) => {
        this.report(error);
        return true;
      },
      RN$registerExceptionListener: () => undefined,
      RN$isRuntimeReady: () => true,
      RN$useAlwaysAvailableJSErrorHandling: true,
      RN$hasHandledFatalException: () => false,
      RN$notifyOfFatalException: () => undefined,
      RN$inExceptionHandler: () => false,
      RN$LegacyInterop_UIManager_getConstants: () => script.give({}),
      nativeLoggingHook: (text: string, level: number) =>
        level > 2 ? this.report(`console: ${text}`) : this.deeds.push(['log', text]),
      nativeRuntimeScheduler: {
        unstable_scheduleCallback: (_priority: number, act: (isLate: boolean) => unknown) => {
          const work = (next: unknown): void => {
            if (typeof next === 'function') work(next(false));
          };
          return { id: clock.set(() => script.try(() => work(act))) };
        },
        unstable_cancelCallback: ({ id }: { id: number }) => clock.clear(id),
        unstable_shouldYield: () => false,
        unstable_requestPaint: () => undefined,
        unstable_now: clock.uptime,
        unstable_getCurrentPriorityLevel: () => 3,
        unstable_ImmediatePriority: 1,
        unstable_UserBlockingPriority: 2,
        unstable_NormalPriority: 3,
        unstable_LowPriority: 4,
        unstable_IdlePriority: 5,
      },
    });
  }
}
