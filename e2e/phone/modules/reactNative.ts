/*
 * Answers for React Native's own native modules, with one set for Android, one for iOS and a
 * common set that is merged with either. Most answers are fixed or come from `device`; deeds that
 * no view shows, such as opening a link or an alert, go to `note`, and errors go to `report`.
 * Modules of the other platform are null, because React Native's JavaScript may look them up on
 * both. Time comes from `clock`, so animations end when that clock gets there.
 */
import type { View } from '../view.ts';
import { LISTENING, methods, quiet } from './methods.ts';
import type { Modules, NativeSide } from './types.ts';
import { versionOf } from './versions.ts';

const nothing = () => undefined;
/**
 * For the settings that are asked with a callback. Both accessibility modules use it for all of
 * their questions, so every such setting is off.
 */
const sayNo = (hear: (isOn: boolean) => void) => hear(false);
/**
 * Expects three plain numbers: '0.81.4' gives 0, 81 and 4. React Native compares them with the
 * version of its own JavaScript.
 */
const [major, minor, patch] = versionOf('react-native').split('.').map(Number);
const VERSION = { major, minor, patch, prerelease: null };

/**
 * Wraps values in the `getConstants` that a module is asked for. Each call hands out the same
 * object.
 */
const constants = <Constants extends object>(values: Constants) => ({ getConstants: () => values });

/** Of permissions that older versions of Android don't have. There nobody is asked. */
const FIRST_LEVELS: Record<string, number> = { 'android.permission.POST_NOTIFICATIONS': 33 };

/** The modules of React Native itself. */
export function reactNativeModules({ device, clock, views, report, note }: NativeSide): Modules {
  // A story that names neither gets no link and level 36.
  const { platform, window, insets, link = null, isLinkPushed, apiLevel = 36 } = device;
  const isAndroid = platform === 'android';
  const scale = { scale: 3, fontScale: 1 };
  // Android gives its sizes in physical pixels, and React Native divides them by the scale. A
  // window 400 wide is told as 1200 here, and 480 dots per inch is 3 times Android's base of 160.
  const pixels = { width: window.width * 3, height: window.height * 3, ...scale, densityDpi: 480 };
  // iOS gives its sizes in points, so the window's own numbers stay as they are.
  const points = { ...window, ...scale };
  const links = {
    // An iPhone leaves a push to the service that sent it.
    getInitialURL: async () => (isLinkPushed && !isAndroid ? null : link),
    canOpenURL: async () => true,
    openURL: async (url: string) => note(`opens ${url}`),
    openSettings: async () => note('opens the settings'),
  };
  // Nothing is animated natively: nodes are accepted and forgotten, and only the end of an
  // animation is told. Both names of the module below share this object.
  const animations = {
    ...LISTENING,
    ...quiet(
      `startOperationBatch finishOperationBatch createAnimatedNode updateAnimatedNodeConfig
      startListeningToAnimatedNodeValue stopListeningToAnimatedNodeValue connectAnimatedNodes disconnectAnimatedNodes
      stopAnimation setAnimatedNodeValue setAnimatedNodeOffset flattenAnimatedNodeOffset extractAnimatedNodeOffset
      connectAnimatedNodeToView disconnectAnimatedNodeFromView connectAnimatedNodeToShadowNodeFamily
      restoreDefaultValues dropAnimatedNode addAnimatedEventToView removeAnimatedEventFromView`,
    ),
    getValue: (_node: number, hear: (value: number) => void) => hear(0),
    startAnimatingNode(
      _id: number,
      _node: number,
      { frames, iterations, toValue }: { frames?: number[]; iterations?: number; toValue?: number },
      hear: (end: object) => void,
    ) {
      // An endless loop has no end to tell, so its callback is never called.
      if (iterations === -1) return;
      // One frame counts as 16 milliseconds, so 60 frames end after 960. An animation without a
      // list of frames counts as 20, which makes 320. The end value goes back so that the
      // JavaScript side can take it over.
      clock.set(() => hear({ finished: true, value: toValue }), (frames?.length ?? 20) * 16);
    },
  };
  const android: Modules = {
    LinkingManager: null,
    KeyboardObserver: null,
    AccessibilityManager: null,
    PlatformConstants: constants({
      isTesting: false,
      reactNativeVersion: VERSION,
      Version: apiLevel,
      Release: '16',
      Serial: 'unknown',
      Fingerprint: 'unknown',
      Model: 'Pixel 9',
      uiMode: 'normal',
      Brand: 'google',
      Manufacturer: 'Google',
    }),
    DeviceInfo: constants({
      Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      isEdgeToEdge: true,
    }),
    SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
    IntentAndroid: { ...links, sendIntent: async (action: string) => note(`asks for ${action}`) },
    DialogManagerAndroid: {
      ...constants({
        buttonClicked: 'buttonClicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
      // Only the title is noted. No button is pressed, so the app hears no answer to its question.
      showAlert: ({ title }: { title: string }) => note(`asks "${title}"`),
    },
    PermissionsAndroid: {
      // Nothing counts as granted beforehand, so an app that checks first goes on to ask.
      checkPermission: async () => false,
      async requestPermission(name: string) {
        // At level 32 the permission for notifications, known from 33 on, is refused without a
        // note, as no dialog would appear. A permission that isn't listed has 0 as its first level
        // and is always asked for.
        if (apiLevel < (FIRST_LEVELS[name] ?? 0)) return 'never_ask_again';
        note(`asks for ${name}`);
        return 'granted';
      },
      // Grants every name in one answer, without a note and without a look at the level.
      requestMultiplePermissions: async (names: string[]) =>
        Object.fromEntries([...names].map((name) => [name, 'granted'])),
      shouldShowRequestPermissionRationale: async () => false,
    },
    AccessibilityInfo: {
      ...methods(
        `isReduceMotionEnabled isTouchExplorationEnabled isAccessibilityServiceEnabled isInvertColorsEnabled
        isHighTextContrastEnabled isGrayscaleEnabled`,
        () => sayNo,
      ),
      // Gives back the time that the app proposed, so nothing stays on the screen for longer.
      getRecommendedTimeoutMillis: (time: number, hear: (time: number) => void) => hear(time),
    },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => note('leaves the app') },
  };
  const ios: Modules = {
    IntentAndroid: null,
    AccessibilityInfo: null,
    PlatformConstants: constants({
      isTesting: false,
      reactNativeVersion: VERSION,
      forceTouchAvailable: false,
      osVersion: '26.1',
      systemName: 'iOS',
      interfaceIdiom: 'phone',
    }),
    DeviceInfo: constants({ Dimensions: { window: points, screen: points } }),
    SourceCode: constants({ scriptURL: 'file:///var/containers/Bundle/Application/X/App.app/main.jsbundle' }),
    LinkingManager: { ...links, ...LISTENING },
    AlertManager: { alertWithArgs: ({ title }: { title: string }) => note(`asks "${title}"`) },
    AccessibilityManager: {
      ...methods(
        `getCurrentBoldTextState getCurrentGrayscaleState getCurrentInvertColorsState getCurrentReduceMotionState
        getCurrentDarkerSystemColorsState getCurrentPrefersCrossFadeTransitionsState
        getCurrentReduceTransparencyState getCurrentVoiceOverState`,
        () => sayNo,
      ),
      setAccessibilityFocus: nothing,
      announceForAccessibility: nothing,
    },
    KeyboardObserver: LISTENING,
  };
  return {
    ...(isAndroid ? android : ios),
    AppState: {
      ...constants({ initialAppState: 'active' }),
      ...LISTENING,
      getCurrentAppState: (hear: (state: object) => void) => hear({ app_state: 'active' }),
    },
    I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_IN' }),
    StatusBarManager: {
      ...constants({ HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
      ...LISTENING,
      setStyle: nothing,
      setHidden: nothing,
    },
    Appearance: { ...LISTENING, getColorScheme: () => 'light', setColorScheme: nothing },
    ImageLoader: {
      // The two platforms answer in different shapes: Android with an object, iOS with a pair of
      // width and height.
      getSize: async () => (isAndroid ? { width: 100, height: 100 } : [100, 100]),
      prefetchImage: async () => true,
    },
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    NativeMicrotasksCxx: {
      // The work runs after the current code has finished, in the order in which it was queued.
      queueMicrotask: (act: () => void) => void Promise.resolve().then(act),
    },
    NativeReactNativeFeatureFlagsCxx: {},
    NativePerformanceCxx: {
      now: clock.uptime,
      timeOrigin: () => 0,
      reportMark: nothing,
      reportMeasure: nothing,
      getSupportedPerformanceEntryTypes: () => [],
    },
    NativeDOMCxx: {
      ...views.measures,
      isConnected: () => true,
      // A view without a parent gives null, as the DOM has it for `parentNode`.
      getParentNode: ({ tag }: View) => views.parentOf(tag)?.handle ?? null,
      compareDocumentPosition: (view: View, other: View) => views.relationOf(view.tag, other.tag),
      linkRootNode: () => ({}),
    },
    SoundManager: { playTouchSound: nothing },
    FrameRateLogger: { setGlobalOptions: nothing, setContext: nothing, beginScroll: nothing, endScroll: nothing },
    ExceptionsManager: {
      // Puts the message and the names of the functions on the stack into one text, a line for
      // each. The message 'boom' with the frames `a` and `b` makes three lines.
      reportException: ({ message, stack }: { message: string; stack: { methodName: string }[] }) =>
        report(`${message}\n${[...stack].map(({ methodName }) => methodName).join('\n')}`),
      reportFatalException: report,
      reportSoftException: report,
      dismissRedbox: nothing,
    },
  };
}
