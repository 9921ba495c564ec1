import { installExpo } from './expo.ts';
import { kitModules } from './kits.ts';
import { libraryModules } from './libraries.ts';
import { networkModules } from './network.ts';
import { reactNativeModules } from './reactNative.ts';
import { runtimeGlobals } from './runtime.ts';
import { emptyStorage, storageModules } from './storage.ts';
import type { Modules, NativeSide } from './types.ts';
import { workletModules } from './worklets.ts';

/**
 * What a release has none of, and the app asks for all the same: older ways, tools of a developer's build, services
 * without their kit, and libraries that have views but nothing to call.
 */
const ABSENT = `
  NativeUnimoduleProxy NativeModulesProxy PlatformLocalStorage RNC_AsyncSQLiteDBStorage RNEdgeToEdge
  ExpoUpdates EXDevLauncher ExpoGo ExpoObserve GokwikCheckout ExpoCrypto ExpoRandom ExpoFontUtils ExpoStatusBar RNSModule
  RNVectorIconsManager RNVectorIconsModule
`
  .trim()
  .split(/\s+/);

/** Lets the script find the native modules. One that nobody has told this phone of fails the run. */
export function installModules(native: NativeSide): void {
  const { script, silence, report } = native;
  const storage = emptyStorage();
  const modules: Modules = {
    ...Object.fromEntries(ABSENT.map((name) => [name, null])),
    ...reactNativeModules(native),
    ...networkModules(native),
    ...storageModules(storage),
    ...libraryModules(native, storage),
    ...workletModules(native),
    ...kitModules(native),
  };
  const opened = new Map<string, unknown>();

  function open(name: string): unknown {
    const module = modules[name];
    if (module === undefined) report(`The app asks for the native module "${name}", which this phone doesn't know.`);
    if (!module) return null;
    if (!opened.has(name)) opened.set(name, script.give(silence.over(name, module)));
    return opened.get(name);
  }

  Object.assign(script.globals, runtimeGlobals(native), {
    __turboModuleProxy: open,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => (typeof name === 'string' ? open(name) : undefined) }),
  });
  installExpo(native, storage, ABSENT);
}
