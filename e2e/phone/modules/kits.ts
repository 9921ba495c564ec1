/*
 * Plays the native half of the kits for calls, links, analytics, push, steps and payment, as plain
 * objects keyed by module name. Most of what the app tells a service goes to `hear`, and what a
 * service tells the app comes back as a promise, a callback or an event through `script.emit`. The
 * visitor's id, the paying customer and the owner of the step record live in the closure of one
 * `kitModules` call, so another call starts without them. A null entry stands for a module that
 * the platform lacks.
 */
import { LISTENING, methods, quiet } from './methods.ts';
import type { Modules, NativeSide } from './types.ts';

/**
 * The failure comes first, as Node's callbacks have it. On success it is null and the answer
 * follows; on failure the answer is left out.
 */
type Callback = (failure: unknown, answer?: unknown) => void;

interface IInitiation {
  payload: { customerId: string };
}

interface IPayment {
  requestId: string;
  payload: { action: string; orderId: string };
}

const STAND_IN = 'http://localhost:4010';
/**
 * The one app that Firebase's JavaScript finds already set up at its start, through
 * NATIVE_FIREBASE_APPS below. '[DEFAULT]' is the name under which that library looks for its
 * default app.
 */
const FIREBASE_APP = {
  appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
  options: { appId: '1:1:phone:1', apiKey: 'key', projectId: 'project' },
};

/** What the kit for calls looks for when it is loaded. */
const CALLS = {
  WebRTCModule: { ...LISTENING, checkPermission: async () => 'prompt' },
  RNCNetInfo: LISTENING,
  CometChatCallsRTC: null,
  CometChatRTC: null,
  POSIX: null,
  NAT64AddrInfo: null,
  RNPerformanceManager: null,
};

/**
 * Handed out on an iPhone only; on Android the messaging entry is null.
 */
const MESSAGING = {
  getConstants: () => ({ isAutoInitEnabled: true, isRegisteredForRemoteMessages: false }),
  registerForRemoteMessages: async () => true,
  getToken: async () => 'push-token',
};

/** The modules of the outside services' kits, which only a build with their keys asks for. They keep what they hear. */
export function kitModules({ device, chat, clock, script, ask, hear, report }: NativeSide): Modules {
  const { platform } = device;
  /** Methods that a service is told something by. */
  const told = (service: string, names: string) =>
    methods(names, (name) => async (...words: unknown[]) => {
      // The service and the method's name go before the app's own arguments, so `logEvent('A',
      // data)` of Branch is kept as 'branch', 'logEvent', 'A', data. The app itself gets a promise
      // of null.
      hear(service, name, ...words);
      return null;
    });

  const mixpanel = { id: 'visitor' };
  /** Whom the payment gateway serves. */
  let payer: string | undefined;
  /** Into whose record this iPhone's steps go. */
  let walker: string | null = null;
  return {
    ...CALLS,
    WebSocketModule: { ...LISTENING, ...chat.sockets },
    AudioMode: { ...LISTENING, DEFAULT: 0, AUDIO_CALL: 1, VIDEO_CALL: 2, ...told('calls', 'setMode') },
    CallNotificationService: platform === 'android' ? told('calls', 'startService stopService') : null,
    RNBackgroundTimer: {
      ...LISTENING,
      // The id comes back with the event, which is how the app finds the callback that it belongs
      // to. With id 7 and a wait of 1000, 'backgroundTimer.timeout' is emitted with 7 once the
      // clock has gone that far.
      setTimeout: (id: number, wait: number) => void clock.set(() => script.emit('backgroundTimer.timeout', id), wait),
    },
    RNBranch: {
      ...told('branch', 'setIdentity logout setRequestMetadataKey openURL createUniversalObject logEvent'),
      INIT_SESSION_START: 'branchStarts',
      INIT_SESSION_SUCCESS: 'branchAnswers',
      INIT_SESSION_ERROR: 'branchFails',
      redeemInitSessionResult: async () => null,
      notifyNativeToInit() {
        const params = { '+clicked_branch_link': false };
        // The event's name has to equal INIT_SESSION_SUCCESS above, since the app listens under
        // the names those constants give it. The answer goes through the clock and tells of a
        // start without a clicked link.
        clock.set(() => script.emit('branchAnswers', { error: null, params, uri: null }));
      },
    },
    RNBranchEventEmitter: LISTENING,
    MixpanelReactNative: {
      ...told('mixpanel', 'initialize track flush set'),
      getDistinctId: async () => mixpanel.id,
      // Changes the id that `getDistinctId` gives from now on; until then it is 'visitor'. The
      // token is not kept with the rest.
      async identify(_token: string, id: string) {
        mixpanel.id = id;
        hear('mixpanel', 'identify', id);
      },
    },
    CleverTapReact: {
      ...LISTENING,
      ...told('clevertap', 'recordEvent profileSet registerForPush'),
      getConstants: () => ({ CleverTapProfileDidInitialize: 'CleverTapProfileDidInitialize' }),
      ...quiet('setLibrary onEventListenerAdded'),
      getCleverTapID: (answer: Callback) => answer(null, 'clevertap-id'),
      // It looks where an app with scenes finds nothing.
      getInitialUrl: (answer: Callback) => answer('CleverTap initialUrl is nil'),
      onUserLogin(profile: { Identity: string }) {
        hear('clevertap', 'onUserLogin', profile);
        // The name is the same as in `getConstants` above. The id is made from the profile, so an
        // Identity of '42' gives 'clevertap-42'.
        script.emit('CleverTapProfileDidInitialize', { CleverTapID: `clevertap-${profile.Identity}` });
      },
    },
    NativeRNFBTurboApp: {
      ...LISTENING,
      ...quiet('eventsNotifyReady eventsAddListener eventsRemoveListener'),
      getConstants: () => ({ NATIVE_FIREBASE_APPS: [FIREBASE_APP], FIREBASE_RAW_JSON: '{}' }),
    },
    NativeRNFBTurboAnalytics: { getConstants: () => ({}), ...told('firebase', 'logEvent setUserProperty') },
    NativeRNFBTurboCrashlytics: {
      getConstants: () => ({ isCrashlyticsCollectionEnabled: true }),
      ...told('crashlytics', 'log recordErrorPromise setUserId setAttributes'),
    },
    NativeRNFBTurboMessaging: platform === 'ios' ? MESSAGING : null,
    RookSdk: told('rook', 'initRook'),
    RookConfigurationModule: {
      // Null until `updateUserID` has run, and again after `clearUserID`.
      getUserID: async () => walker,
      async updateUserID(id: string) {
        walker = id;
        hear('rook', 'updateUserID', id);
        return true;
      },
      async clearUserID() {
        walker = null;
        hear('rook', 'clearUserID');
        return true;
      },
    },
    RookPermissionsModule: {},
    RookBackgroundModule: told('rook', 'enableBackGroundUpdates disableBackGroundUpdates'),
    RookSyncModule: { getTodaySteps: async () => 4312 },
    HyperSdkReact: {
      ...LISTENING,
      ...told('juspay', 'createHyperServices preFetch updateBaseViewController'),
      isNull: () => false,
      onBackPressed: () => false,
      initiate(text: string) {
        const { customerId } = (JSON.parse(text) as IInitiation).payload;
        // The real one stays with the first, and their cards.
        if (payer !== undefined && payer !== customerId) report('The gateway still has another customer.');
        // Set after the check, which needs the previous customer. The same customer may therefore
        // initiate again without a report.
        payer = customerId;
        hear('juspay', 'initiate', customerId);
      },
      // Forgets the payer, so that another customer may initiate afterwards without a report.
      terminate: () => void (payer = undefined),
      /** The customer pays at once, which the gateway tells the back end and then the app. */
      async process(text: string) {
        // The kit passes its request as one JSON text, and its result goes back in the same way.
        const { requestId, payload } = JSON.parse(text) as IPayment;
        const { action, orderId } = payload;
        hear('juspay', 'process', action);
        const headers = { 'content-type': 'application/json' };
        const body = JSON.stringify({ orderId, outcome: 'paid' });
        // Awaited before the event, so the back end has answered by the time the app hears of the
        // payment and asks about the order. If the request fails, the promise rejects and no event
        // follows.
        await ask(new Request(`${STAND_IN}/portal/gateway/outcomes`, { method: 'POST', headers, body }));
        // Carries the request's own id and action, by which the app can tell which of its requests
        // has ended.
        const result = { event: 'process_result', requestId, payload: { action, status: 'CHARGED' } };
        script.emit('HyperEvent', JSON.stringify(result));
      },
    },
  };
}
