jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// react-native-mmkv then keeps its values in memory.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>();
  return {
    getItem: (key: string) => values.get(key) ?? null,
    setItem: (key: string, value: string) => void values.set(key, value),
  };
});
jest.mock('lottie-react-native', () => {
  const { Component, createElement } = jest.requireActual<typeof import('react')>('react');
  class LottieView extends Component {
    play() {}
    pause() {}
    render() {
      return createElement('LottieView', this.props);
    }
  }
  return { __esModule: true, default: LottieView };
});
// A host view with the web view's properties, which also has its methods: tests play the page through both.
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle, useState } = jest.requireActual<typeof import('react')>('react');
  function WebView({ ref, ...props }: { ref?: import('react').Ref<object> }) {
    const [methods] = useState(() => ({
      goBack: jest.fn(),
      postMessage: jest.fn(),
      injectJavaScript: jest.fn(),
    }));
    useImperativeHandle(ref, () => methods, [methods]);
    return createElement('WebView', { ...props, ...methods });
  }
  return { WebView };
});
// Its module looks for the native player as soon as it is loaded.
jest.mock('expo-audio', () => ({
  createAudioPlayer: () => ({ addListener: () => ({ remove: () => {} }), play: () => {}, remove: () => {} }),
}));
jest.mock('expo-media-library/legacy', () => ({ saveToLibraryAsync: jest.fn() }));
// Both look for their native halves as soon as they are loaded.
jest.mock('react-native-pdf', () => ({ __esModule: true, default: 'Pdf' }));
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    config: jest.fn(),
    fs: { dirs: { DocumentDir: '/documents', LegacyDownloadDir: '/downloads' }, unlink: jest.fn() },
  },
}));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
// Its classes extend native ones.
jest.mock('expo-contacts', () => ({}));
jest.mock('expo-notifications/build/TokenEmitter', () => ({ addPushTokenListener: () => ({ remove: jest.fn() }) }));
jest.mock('expo-notifications/build/NotificationsEmitter', () => ({
  getLastNotificationResponse: () => null,
  addNotificationResponseReceivedListener: () => ({ remove: jest.fn() }),
}));
jest.mock('react-native-network-logger', () => ({
  __esModule: true,
  default: 'NetworkLogger',
  startNetworkLogging: jest.fn(),
}));
jest.mock('zustand', () => require('./testing/stores').zustand);
jest.mock('expo-notifications/build/warnOfExpoGoPushUsage', () => ({ warnOfExpoGoPushUsage: () => {} }));
// A query client keeps answers for minutes, and after a lost answer the app looks again for one. Jest would wait for such
// timers before it exits.
const LONG = 5000;
const inBackground = <Args extends unknown[], Timer>(
  start: (run: () => void, delay?: number, ...rest: Args) => Timer,
) =>
  ((run: () => void, delay = 0, ...rest: Args) => {
    const timer = start(run, delay, ...rest);
    if (delay >= LONG) (timer as { unref?: () => void }).unref?.();
    return timer;
  }) as typeof start;
Object.assign(globalThis, { setTimeout: inBackground(setTimeout), setInterval: inBackground(setInterval) });
// React Native's own keeps a record of each call, and React makes millions.
performance.now = Date.now;
