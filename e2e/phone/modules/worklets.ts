import { quiet } from './quiet.ts';
import type { Modules, NativeSide } from './types.ts';

interface Packed {
  value: unknown;
}

const pack = (value: unknown): Packed => ({ value });
const unpack = ({ value }: Packed): unknown => value;

/**
 * Gestures and their animations, which a phone runs on a thread of its own. There is none here: they stay where they
 * begin, and their views are drawn.
 */
export function workletModules({ script }: NativeSide): Modules {
  const packers = [
    ...['Import', 'String', 'Number', 'Boolean', 'BigInt', 'Undefined', 'Null', 'TurboModuleLike', 'Object'],
    ...['HostObject', 'Array', 'ArrayBuffer', 'Map', 'Set', 'Error', 'RegExp', 'ArrayBufferView'],
    ...['NonWorkletFunction', 'Worklet'],
  ].map((kind) => [`createSerializable${kind}`, pack]);
  const worklets = {
    ...Object.fromEntries(packers),
    ...quiet(
      'loadUnpackersWithCode scheduleOnUI scheduleOnRN scheduleOnRuntime runOnUISync registerCustomSerializable setDynamicFeatureFlag synchronizableSetBlocking synchronizableLock synchronizableUnlock',
    ),
    createCustomSerializable: pack,
    createShareable: (_runtime: unknown, value: unknown) => pack(value),
    createSynchronizable: pack,
    synchronizableGetDirty: unpack,
    synchronizableGetBlocking: unpack,
    createWorkletRuntime: () => ({}),
    getStaticFeatureFlag: () => false,
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
  };
  const reanimated = {
    ...quiet(
      'unregisterEventHandler unregisterSensor unsubscribeFromKeyboardEvents setDynamicFeatureFlag configureLayoutAnimationBatch setShouldAnimateExitingForTag setViewStyle markNodeAsRemovable unmarkNodeAsRemovable registerCSSKeyframes unregisterCSSKeyframes applyCSSAnimations unregisterCSSAnimations runCSSTransition unregisterCSSTransition registerPseudoStyles unregisterPseudoStyles setCSSEventHandler',
    ),
    registerEventHandler: () => 1,
    registerSensor: () => 1,
    subscribeForKeyboardEvents: () => 1,
    getStaticFeatureFlag: () => false,
    getSettledUpdates: () => [],
  };
  /** These two offer what they have among the script's globals. */
  const install = (offered: Record<string, unknown>) => () => {
    for (const [name, value] of Object.entries(offered)) script.globals[name] = script.give(value);
    return true;
  };
  return {
    WorkletsModule: {
      installTurboModule: install({ __workletsModuleProxy: worklets, _WORKLETS_VERSION_CPP: '0.13.3' }),
      start: () => undefined,
    },
    ReanimatedModule: {
      installTurboModule: install({ __reanimatedModuleProxy: reanimated, _REANIMATED_VERSION_CPP: '4.7.1' }),
      ...quiet('addListener removeListeners'),
    },
    RNGestureHandlerModule: {
      ...quiet(
        'attachGestureHandler configureRelations createGestureHandler dropGestureHandler flushOperations setGestureHandlerConfig',
      ),
      installUIRuntimeBindings: () => true,
    },
  };
}
