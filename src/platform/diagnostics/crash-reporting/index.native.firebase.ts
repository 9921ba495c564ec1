import { mapValues } from 'es-toolkit';

import type { ICrashIdentity, crashReporter as standIn } from '.';
import { openKit } from '../../kit';

const { tell } = openKit(() => {
  // The kit puts its own in front, which would send errors as they are, with the tokens in their addresses.
  const ownHandler = ErrorUtils.getGlobalHandler();
  try {
    const kit = require('@react-native-firebase/crashlytics') as typeof import('@react-native-firebase/crashlytics');
    return { kit, service: kit.getCrashlytics() };
  } finally {
    ErrorUtils.setGlobalHandler(ownHandler);
  }
});

let told: ICrashIdentity['attributes'] = {};

export const crashReporter: Pick<typeof standIn, 'record' | 'identify'> = {
  record: ({ name, message, stack, ...details }) =>
    tell(({ kit, service }) => {
      kit.log(service, JSON.stringify(details));
      kit.recordError(service, Object.assign(new Error(message), { name }, stack && { stack }), name);
    }),
  identify: ({ userId, attributes } = { userId: '', attributes: {} }) =>
    tell(({ kit, service }) => {
      // An attribute can't be taken back, only emptied.
      const emptied = mapValues(told, () => '');
      told = attributes;
      return Promise.all([kit.setUserId(service, userId), kit.setAttributes(service, { ...emptied, ...attributes })]);
    }),
};
