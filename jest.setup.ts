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
      reload: jest.fn(),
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
// A query client keeps unused answers for minutes, and Jest would wait for those timers before it exits.
jest.mock('@tanstack/react-query', () => {
  const query = jest.requireActual<typeof import('@tanstack/react-query')>('@tanstack/react-query');
  const inBackground = (timer: unknown) => Number((timer as { unref: () => unknown }).unref());
  query.timeoutManager.setTimeoutProvider({
    setTimeout: (run, delay) => inBackground(setTimeout(run, delay)),
    clearTimeout: (timer) => clearTimeout(timer),
    setInterval: (run, delay) => inBackground(setInterval(run, delay)),
    clearInterval: (timer) => clearInterval(timer),
  });
  return query;
});
