/*
 * Checks which link an iPhone reports at launch: the phone's own, else that of the pressed
 * message, else null.
 */
import { getLastNotificationResponse } from 'expo-notifications/build/NotificationsEmitter';
import { Linking } from 'react-native';

import { getLaunchLink } from '.';

jest.mock('expo-notifications/build/NotificationsEmitter', () => ({ getLastNotificationResponse: jest.fn() }));

/**
 * Builds only the path down to the trigger, which is all that is read of a press.
 */
const pressOn = (trigger: object | null) =>
  ({ notification: { request: { trigger } } }) as ReturnType<typeof getLastNotificationResponse>;
const MESSAGE = pressOn({ type: 'push', payload: { wzrk_dl: 'zorvan://cart' } });

// An empty link counts as none, and a reminder's trigger has no payload to look into. In the last
// row both sources have a link, and the phone's wins.
test.each([
  ['its icon', null, null, null],
  ['a message', null, MESSAGE, 'zorvan://cart'],
  ['a message without a link', null, pressOn({ type: 'push', payload: { wzrk_dl: '' } }), null],
  ['a reminder', null, pressOn({ type: 'timeInterval' }), null],
  ['another link', 'zorvan://shop', MESSAGE, 'zorvan://shop'],
])('an iPhone’s app was opened by %s', async (_, ofPhone, press, link) => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(ofPhone);
  jest.mocked(getLastNotificationResponse).mockReturnValue(press);
  expect(await getLaunchLink()).toBe(link);
});
