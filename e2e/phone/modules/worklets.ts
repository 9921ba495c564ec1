/*
 * Gives Worklets, Reanimated and Gesture Handler the native side that their JavaScript looks for,
 * without a second thread. Each `installTurboModule` puts a proxy object and a version among the
 * script's globals, where the library reads them, so it must run before the library uses its
 * proxy. Values meant for another thread are merely wrapped and unwrapped, and work scheduled for
 * one is dropped.
 */
import { LISTENING, methods, quiet } from './methods.ts';
import type { Modules, NativeSide } from './types.ts';
import { versionOf } from './versions.ts';

interface Packed {
  value: unknown;
}

/**
 * The value is kept by reference, not copied: `pack(5)` is { value: 5 }, and `unpack` gives the 5
 * back. What one side changes in a packed object, the other sees too.
 */
const pack = (value: unknown): Packed => ({ value });
const unpack = ({ value }: Packed): unknown => value;

/**
 * Gestures and their animations, which a phone runs on a thread of its own. There is none here: they stay where they
 * begin, and their views are drawn.
 */
export function workletModules({ script }: NativeSide): Modules {
  // All the creating methods are `pack` itself, which takes the first argument and ignores the
  // others. The scheduling methods never call the work they get.
  const worklets = {
    ...methods(
      `createSerializableImport createSerializableString createSerializableNumber createSerializableBoolean
      createSerializableBigInt createSerializableUndefined createSerializableNull createSerializableTurboModuleLike
      createSerializableObject createSerializableHostObject createSerializableArray createSerializableArrayBuffer
      createSerializableMap createSerializableSet createSerializableError createSerializableRegExp
      createSerializableArrayBufferView createSerializableNonWorkletFunction createSerializableWorklet
      createCustomSerializable createSynchronizable`,
      () => pack,
    ),
    ...quiet(
      `loadUnpackersWithCode scheduleOnUI scheduleOnRN scheduleOnRuntime runOnUISync
      registerCustomSerializable setDynamicFeatureFlag synchronizableSetBlocking synchronizableLock
      synchronizableUnlock`,
    ),
    // The value is the second argument here, so `pack` can't be used directly.
    createShareable: (_runtime: unknown, value: unknown) => pack(value),
    synchronizableGetDirty: unpack,
    synchronizableGetBlocking: unpack,
    createWorkletRuntime: () => ({}),
    // Every flag is off, whatever its name.
    getStaticFeatureFlag: () => false,
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
  };
  const reanimated = {
    ...quiet(
      `unregisterEventHandler unregisterSensor unsubscribeFromKeyboardEvents setDynamicFeatureFlag
      configureLayoutAnimationBatch setShouldAnimateExitingForTag setViewStyle markNodeAsRemovable
      unmarkNodeAsRemovable registerCSSKeyframes unregisterCSSKeyframes applyCSSAnimations
      unregisterCSSAnimations runCSSTransition unregisterCSSTransition registerPseudoStyles
      unregisterPseudoStyles setCSSEventHandler`,
    ),
    // Every registration gets the same id. That does no harm, as the methods to unregister do
    // nothing with it.
    registerEventHandler: () => 1,
    registerSensor: () => 1,
    subscribeForKeyboardEvents: () => 1,
    getStaticFeatureFlag: () => false,
    // A list even when there is nothing to tell, so the caller can go through it.
    getSettledUpdates: () => [],
  };
  /** These two offer what they have among the script's globals. */
  const install = (offered: Record<string, unknown>) => () => {
    // `script.give` prepares each value for the script before it becomes a global. Installing
    // again puts new ones in their place.
    for (const [name, value] of Object.entries(offered)) script.globals[name] = script.give(value);
    return true;
  };
  // The versions are read from the installed packages as soon as this object is built, not when
  // `installTurboModule` is called. A missing package therefore fails here.
  return {
    WorkletsModule: {
      installTurboModule: install({
        __workletsModuleProxy: worklets,
        _WORKLETS_VERSION_CPP: versionOf('react-native-worklets'),
      }),
      start: () => undefined,
    },
    ReanimatedModule: {
      installTurboModule: install({
        __reanimatedModuleProxy: reanimated,
        _REANIMATED_VERSION_CPP: versionOf('react-native-reanimated'),
      }),
      ...LISTENING,
    },
    RNGestureHandlerModule: {
      ...quiet(
        `attachGestureHandler configureRelations createGestureHandler dropGestureHandler flushOperations updateGestureHandlerConfig
        setGestureHandlerConfig`,
      ),
      installUIRuntimeBindings: () => true,
    },
  };
}
