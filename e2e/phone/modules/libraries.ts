/*
 * Builds the native modules for safe areas, the keyboard, web views, downloads and codes by text
 * message, and the door to Nitro's native objects. Downloads go out through `ask`, places on the
 * screen come from `views`, and Nitro's objects work on the `storage` that the caller hands in.
 * That storage belongs to the caller, so what is kept there does not depend on this set of
 * modules.
 */
import { LISTENING, quiet } from './methods.ts';
import { hybridObject, type Storage } from './storage.ts';
import type { Modules, NativeSide } from './types.ts';
import { versionOf } from './versions.ts';

/** The modules of the libraries that the app has besides React Native and Expo. */
export function libraryModules({ device, ask, inbox, script, views }: NativeSide, storage: Storage): Modules {
  const { insets, window, platform } = device;

  // Serves both fetch methods below. It writes no file itself and only names a path made from the
  // task: task 'a1' is answered with '/cache/a1', next to the status and headers that came back.
  async function download(
    _options: object,
    taskId: string,
    method: string,
    url: string,
    headers: Record<string, string>,
    _body: unknown,
    hear: (...answer: unknown[]) => void,
  ) {
    const { status, headers: answered } = await ask(new Request(url, { method, headers }));
    hear(null, 'path', `/cache/${taskId}`, { taskId, status, headers: answered, respType: 'blob', redirects: [url] });
  }

  return {
    RNCSafeAreaContext: {
      // The app can lay out its first screen from these without waiting for a measurement. The
      // frame starts at the corner and is as large as the window.
      getConstants: () => ({
        initialWindowMetrics: {
          insets,
          verticalCornerAdaptedInsets: insets,
          horizontalCornerAdaptedInsets: insets,
          frame: { x: 0, y: 0, ...window },
        },
      }),
    },
    NitroModules: {
      install() {
        const nitro = {
          version: versionOf('react-native-nitro-modules'),
          buildType: 'release',
          // Throws for a name that `hybridObject` doesn't know, although `hasHybridObject` says
          // yes to every name. An unknown library thus shows itself here.
          createHybridObject: (name: string) => hybridObject(storage, platform, name),
          hasHybridObject: () => true,
          hasNativeState: () => true,
          isHybridObject: () => false,
          updateMemorySize: () => undefined,
        };
        // The library's JavaScript reads this global, so `install` has to run before any object is
        // created.
        Object.assign(script.globals, { NitroModulesProxy: script.give(nitro) });
      },
    },
    KeyboardController: {
      ...LISTENING,
      ...quiet('setInputMode setDefaultMode setTranslucent preload dismiss setFocusTo'),
      getConstants: () => ({}),
      // A tag without a view makes the promise reject, as the method is async.
      async viewPositionInWindow(tag: number) {
        const view = views.find(tag);
        if (!view) throw new Error('This view is gone.');
        const { x, y, width, height } = views.boxOf(view);
        return { x, y, width, height };
      },
    },
    RNCWebViewModule: { isFileUploadSupported: async () => true, shouldStartLoadWithLockIdentifier: () => undefined },
    ReactNativeBlobUtil: {
      ...LISTENING,
      getConstants: () => ({ DocumentDir: '/documents', CacheDir: '/cache', LegacyDownloadDir: '/downloads' }),
      fetchBlob: download,
      fetchBlobForm: download,
    },
    OtpVerify:
      platform === 'android'
        ? {
            ...LISTENING,
            getHash: async () => ['hash'],
            async getOtp() {
              inbox.open();
              return true;
            },
            // Rejects as if the list of numbers had been closed, so the app has to go on without a
            // hint.
            async requestHint() {
              throw new Error('The customer chose no number.');
            },
          }
        : null,
  };
}
