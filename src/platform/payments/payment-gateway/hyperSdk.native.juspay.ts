import { NativeEventEmitter, NativeModules } from 'react-native';

import { openKit } from '../../kit';
import type { findHyperSdk as findStandIn } from './hyperSdk';
import type { IHyperSdk } from './types';

// Its operations throw as they are: the payment has to know.
export const findHyperSdk: typeof findStandIn = openKit((): IHyperSdk => {
  const kit = (require('hyper-sdk-react') as typeof import('hyper-sdk-react')).default;
  const { version } = require('hyper-sdk-react/package.json') as { version: string };
  const events = new NativeEventEmitter(NativeModules.HyperSdkReact);
  return {
    version,
    createHyperServices: () => kit.createHyperServices(),
    preFetch: (request) => kit.preFetch(request),
    initiate: (request) => kit.initiate(request),
    process: (request) => kit.process(request),
    terminate: () => kit.terminate(),
    onBackPressed: () => kit.onBackPressed(),
    isNull: () => kit.isNull(),
    updateBaseViewController: () => kit.updateBaseViewController(),
    addListener: (event, listener) => events.addListener(event, (text) => listener(text as string)),
  };
}).find;
