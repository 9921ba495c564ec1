/*
 * Plays the native side of Expo's modules for the script that runs in the phone. It evaluates the
 * base classes inside the script, builds the modules' answers from the device's settings, the
 * clock, the fonts and the storage, and hangs everything on the global `expo`. A module is opened
 * only when the script first asks for its name, and the same object is handed out from then on.
 * Requests of the app's `fetch` pass through `ask`, and what happens to the phone is told through
 * `note`. A name that is neither known nor listed as absent is reported.
 */
import type { Storage } from './storage.ts';
import type { Modules, NativeSide } from './types.ts';

/**
 * Stands in for methods whose result nobody needs, or which only have to exist.
 */
const nothing = () => undefined;
/**
 * The base for answers about permissions. Those that differ spread it first and then override
 * `status` and `granted`.
 */
const GRANTED = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };

/** Classes that the native side lends to the script. */
const CORE = `(() => {
  class EventEmitter {
    #listeners = new Map();
    addListener(event, listener) {
      this.#listeners.set(event, [...(this.#listeners.get(event) ?? []), listener]);
      return { remove: () => this.removeListener(event, listener) };
    }
    removeListener(event, listener) {
      this.#listeners.set(event, (this.#listeners.get(event) ?? []).filter((other) => other !== listener));
    }
    removeAllListeners(event) { this.#listeners.delete(event); }
    emit(event, ...words) { for (const listener of this.#listeners.get(event) ?? []) listener(...words); }
    listenerCount(event) { return this.#listeners.get(event)?.length ?? 0; }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter { release() {} }
  class SharedRef extends SharedObject {}
  let lastId = 0;
  const newId = () => '00000000-0000-4000-8000-' + String((lastId += 1)).padStart(12, '0');
  return { EventEmitter, NativeModule, SharedObject, SharedRef, uuidv4: newId, uuidv5: newId };
})()`;

/** For the app's `fetch`: the request brings its response along, and the native side fills it. */
const FETCH = `(SharedObject, ask) => {
  class NativeResponse extends SharedObject {
    answer = {};
    get status() { return this.answer.status; }
    get statusText() { return ''; }
    get url() { return this.answer.url; }
    get redirected() { return false; }
    get _rawHeaders() { return Object.entries(this.answer.headers); }
    async arrayBuffer() { return this.answer.bytes.buffer; }
    async text() { return this.answer.text; }
    async startStreaming() { return this.answer.bytes; }
    cancelStreaming() {}
  }
  class NativeRequest extends SharedObject {
    constructor(response) { super(); this.response = response; }
    async start(url, request, body) { this.response.answer = await ask(url, request, body); }
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
}`;

/** What the native views of Expo's modules take, which the script asks for by name. */
const VIEWS: Record<string, { props: string; events?: string }> = {
  ExpoImage: {
    props:
      'source placeholder contentFit contentPosition placeholderContentFit transition blurRadius tintColor cachePolicy priority recyclingKey autoplay accessible accessibilityLabel enableLiveTextInteraction useAppleWebpCodec allowDownscaling focusable draggableImage sfEffect responsivePolicy preferHighDynamicRange borderRadius borderTopLeftRadius borderTopRightRadius borderBottomLeftRadius borderBottomRightRadius',
    events: 'onLoadStart onLoad onProgress onError onDisplay',
  },
  ExpoLinearGradient: { props: 'colors locations startPoint endPoint dither borderRadii' },
  ExpoVideo: {
    props: 'player nativeControls contentFit contentPosition fullscreenOptions surfaceType',
    events: 'onFirstFrameRender onPictureInPictureStart onPictureInPictureStop onFullscreenEnter onFullscreenExit',
  },
};

/**
 * Tells React Native which props and events a native view takes. An event is listed twice:
 * "onLoad" is a valid attribute, and "topLoad" is the native event that leads back to it.
 */
function viewConfig(module: string) {
  const view = VIEWS[module];
  // Views have no list of absences, so an unknown name throws at once instead of being reported.
  if (!view) throw new Error(`Nobody has told this phone of the views of "${module}".`);
  const events = view.events?.split(' ') ?? [];
  return {
    validAttributes: Object.fromEntries([...view.props.split(' '), ...events].map((name) => [name, true])),
    directEventTypes: Object.fromEntries(events.map((name) => [`top${name.slice(2)}`, { registrationName: name }])),
  };
}

/** What an iPhone tells of a press on a message of the engagement service. */
const pressOn = (link?: string) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: {
    date: 0,
    request: {
      identifier: 'message',
      content: { title: 'Back in stock', data: null },
      trigger: { type: 'push', payload: { aps: { alert: 'Back in stock' }, wzrk_pn: true, wzrk_dl: link } },
    },
  },
});

/** Expo's modules, as far as the app uses them. */
function modulesOf(
  { device, clock, fonts, note }: NativeSide,
  { secure }: Storage,
  shared: (methods?: object) => unknown,
) {
  // A device that names no API level counts as 36. `reminderButton` goes by `title` from here on,
  // and is empty for a phone without an earlier reminder.
  const { platform, bundleId, insets, isOffline, apiLevel = 36, link, isLinkPushed, reminderButton: title } = device;
  const isAndroid = platform === 'android';
  const android: Modules = {
    ExpoInAppUpdates: {
      FLEXIBLE: 0,
      IMMEDIATE: 1,
      checkForUpdate: async () => ({ updateAvailable: false }),
    },
    ExpoNotificationChannelManager: {
      setNotificationChannelAsync: async () => null,
    },
  };
  // The modules for Android are left out on an iPhone, where asking for one of them is handled
  // like any other unknown name.
  return {
    ...(isAndroid && android),
    ExpoFontLoader: {
      // A copy of the phone's own set of fonts. What `loadAsync` adds to that set shows up the
      // next time this is called.
      getLoadedFonts: () => [...fonts],
      loadAsync: async (name: string) => void fonts.add(name),
    },
    ExpoAsset: { downloadAsync: async (url: string) => (/^(file|http)/.test(url) ? url : `file:///assets/${url}`) },
    ExponentConstants: {
      manifest: '{}',
      executionEnvironment: 'bare',
      sessionId: 'session',
      statusBarHeight: insets.top,
      deviceName: 'phone',
      platform: { [platform]: {} },
    },
    ExpoSecureStore: {
      AFTER_FIRST_UNLOCK: 0,
      // A missing key has to give null, not undefined, since that is how the store says that it
      // holds nothing.
      getValueWithKeySync: (key: string) => secure.get(key) ?? null,
      // The value comes before the key, the other way round from the map that it goes into.
      setValueWithKeySync: (value: string, key: string) => void secure.set(key, value),
    },
    ExpoApplication: {
      applicationId: bundleId,
      applicationName: 'App',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      androidId: 'android-id',
      getIosIdForVendorAsync: async () => 'vendor-id',
      // Read from the phone's clock at each call, so the time of installation is whatever the
      // clock says then, not a fixed moment.
      getInstallationTimeAsync: async () => clock.now(),
      getLastUpdateTimeAsync: async () => clock.now(),
      getInstallReferrerAsync: async () => '',
    },
    ExpoDevice: {
      isDevice: true,
      brand: isAndroid ? 'google' : 'Apple',
      manufacturer: isAndroid ? 'Google' : 'Apple',
      modelName: isAndroid ? 'Pixel 9' : 'iPhone 17',
      modelId: isAndroid ? null : 'iPhone18,3',
      deviceType: 1,
      osName: isAndroid ? 'Android' : 'iOS',
      osVersion: isAndroid ? '16' : '26.1',
      platformApiLevel: isAndroid ? apiLevel : null,
      deviceName: 'phone',
      totalMemory: 8e9,
    },
    ExpoSplashScreen: {
      // Leaves a note, so that a journey can tell that the splash picture has gone.
      hide: () => note('hides the splash picture'),
      preventAutoHideAsync: async () => true,
    },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: !isOffline }) },
    ExpoLocalization: { getLocales: () => [], getCalendars: () => [{ uses24hourClock: true }] },
    ExpoCellular: { getCarrierNameAsync: async () => 'Carrier' },
    ExpoImage: {
      Image: shared(),
    },
    ExpoPushTokenManager: {
      // Being async, it rejects rather than throws, so the app sees a phone that can't get a push
      // token.
      getDevicePushTokenAsync: async () => {
        throw new Error('Default FirebaseApp is not initialized in this process');
      },
    },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: async () => GRANTED,
      requestPermissionsAsync: async () => GRANTED,
    },
    ExpoNotificationsEmitter: {
      // Only an iPhone that was opened by a pushed link has a press to tell of. Android gets null
      // here even when its link was pushed.
      getLastNotificationResponse: () => (isLinkPushed && !isAndroid ? pressOn(link) : null),
      clearLastNotificationResponse: nothing,
    },
    ExpoNotificationsHandlerModule: { handleNotificationAsync: async () => undefined },
    ExpoNotificationScheduler: {
      // With a button's title in the device's settings, one reminder is already planned when the
      // app starts, and the title serves as the button's id too. Scheduling or cancelling doesn't
      // change this list.
      getAllScheduledNotificationsAsync: async () =>
        title ? [{ identifier: 'earlier', content: { data: { buttons: [{ id: title, title }] } } }] : [],
      // Hands back the id that the app chose, as the identifier of the planned message.
      scheduleNotificationAsync: async (id: string) => id,
      cancelScheduledNotificationAsync: async () => undefined,
      cancelAllScheduledNotificationsAsync: async () => undefined,
    },
    ExpoNotificationCategoriesModule: {
      // Notes each button by itself, so two buttons leave two notes.
      setNotificationCategoryAsync: async (_category: string, buttons: { buttonTitle: string }[]) =>
        buttons.forEach(({ buttonTitle }) => note(`learns the button ${buttonTitle}`)),
    },
    ExpoNotificationPresenter: {
      dismissNotificationAsync: async () => undefined,
      dismissAllNotificationsAsync: async () => undefined,
    },
    FileSystem: {
      documentDirectory: 'file:///data/files/',
      cacheDirectory: 'file:///data/cache/',
      availableDiskSpace: 1e10,
      totalDiskSpace: 1e11,
      FileSystemFile: shared({ validatePath: nothing, create: nothing, exists: false, size: 200_000 }),
      FileSystemDirectory: shared({ validatePath: nothing, create: nothing, exists: false }),
      FileSystemUploadTask: shared(),
      FileSystemDownloadTask: shared(),
      FileSystemFileHandle: shared(),
      FileSystemWatcher: shared(),
    },
    ExpoHaptics: {
      impactAsync: async () => undefined,
      selectionAsync: async () => undefined,
    },
    ExpoVideo: {
      VideoPlayer: shared({ play: nothing, pause: nothing, replaceAsync: async () => undefined }),
    },
    ExpoTrackingTransparency: {
      // The customer has not been asked yet, so the app may ask; the request below is then
      // answered with a refusal.
      getPermissionsAsync: async () => ({ ...GRANTED, status: 'undetermined', granted: false }),
      requestPermissionsAsync: async () => ({ ...GRANTED, status: 'denied', granted: false }),
      getAdvertisingIdAsync: async () => 'advertising-id',
    },
    ExpoKeepAwake: { activate: async () => undefined, deactivate: async () => undefined },
    ExpoLinearGradient: {},
  };
}

/** Offers the modules where the script looks for them. */
export function installExpo(native: NativeSide, storage: Storage, absent: readonly string[]): void {
  const { script, silence, ask, report, note } = native;
  // Evaluated in the script, so that the classes belong to its world and the app can extend them
  // like real ones.
  const core = script.evaluate<Record<'NativeModule' | 'SharedObject', new () => object>>(CORE);
  // Each call makes a fresh subclass. Putting methods straight on SharedObject's prototype would
  // give them to every other shared class as well.
  const newClass = script.evaluate<(base: unknown) => { prototype: object }>('(Base) => class extends Base {}');
  const shared = (methods: object = {}) => {
    const made = newClass(core.SharedObject);
    // The members go on the prototype, so all instances share them. Plain values such as `exists:
    // false` and `size: 200_000` are therefore the same for each file until an instance sets its
    // own.
    Object.assign(made.prototype, script.give(methods));
    return made;
  };
  // FETCH evaluates to a function, which is called at once with the base class and the way out to
  // the network. `start` awaits that answer and puts it on the response, whose getters read it, so
  // `start` must finish before they are used.
  const fetching = script.evaluate<(base: unknown, ask: unknown) => object>(FETCH)(
    core.SharedObject,
    script.give(async (url: string, { method, headers }: RequestInit, body: Uint8Array<ArrayBuffer> | null) => {
      const answer = await ask(new Request(url, { method, headers, body }));
      // Copying the bytes gives them a buffer of exactly their own length. That matters because
      // `arrayBuffer` hands out the whole buffer, which for a view on a larger one would include
      // bytes of others.
      return { ...answer, url, bytes: new Uint8Array(answer.bytes), text: answer.bytes.toString() };
    }),
  );
  const known: Modules = { ...modulesOf(native, storage, shared), ExpoFetchModule: fetching };
  // Holds what has been opened, by name. Without it, each access would make a new emitter, and
  // listeners added through one would be missing from the next.
  const opened = new Map<string, object>();

  function open(name: string): object | undefined {
    const module = known[name];
    if (!module) {
      // Either way the script gets undefined, but only a name outside the list of absences is
      // reported. Nothing is remembered, so asking again reports again.
      if (!absent.includes(name)) report(`The app asks for Expo's module "${name}", which this phone doesn't know.`);
      return undefined;
    }
    if (!opened.has(name)) {
      const methods = script.give({ ...silence.over(name, module), ViewPrototypes: {} }) as object;
      // The methods are laid over a real NativeModule, because `addListener` and the like need the
      // private listeners that only its constructor sets up. A method of the module's own wins
      // over an inherited one of the same name.
      opened.set(name, Object.assign(new core.NativeModule(), methods));
    }
    return opened.get(name);
  }

  // The object itself is made in the script, and the base classes lie on it beside `modules`.
  // Looking up a symbol there, as the language does by itself at times, gives undefined without
  // opening or reporting anything.
  script.globals.expo = Object.assign(script.evaluate<object>('({})'), core, {
    modules: new Proxy({}, { get: (_, name) => (typeof name === 'string' ? open(name) : undefined) }),
    // Worked out anew for each call and handed over through `give`, since the result is made
    // outside the script.
    getViewConfig: (name: string) => script.give(viewConfig(name)),
    reloadAppAsync: script.give(async () => note('restarts')),
    installOnUIRuntime: nothing,
  });
}
