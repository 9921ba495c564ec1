import { NativeModules } from 'react-native';

import { firebaseAnalytics } from '@/platform/marketing/firebase-analytics/index.native.firebase';

import { EVENT_MAP } from './eventMap';
import { APXOR_PANEL_EVENTS, CLEVER_TAP_EVENTS, FIRE_BASE_EVENTS, MIX_PANEL_EVENTS } from './serviceEvents';

test('no two events share a name, or the services would take one for the other', () => {
  const names = Object.values(EVENT_MAP);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test('each service receives the events that are meant for it', () => {
  const receivers = (event: string) =>
    Object.entries({ CLEVER_TAP_EVENTS, MIX_PANEL_EVENTS, APXOR_PANEL_EVENTS, FIRE_BASE_EVENTS })
      .filter(([, names]) => names[event])
      .map(([table]) => table);
  expect(receivers(EVENT_MAP.CTA_CLICKED)).toEqual(['CLEVER_TAP_EVENTS', 'MIX_PANEL_EVENTS']);
  expect(receivers(EVENT_MAP.DELETION_CONFIRM)).toEqual(['MIX_PANEL_EVENTS']);
  expect(receivers(EVENT_MAP.BUY_NOW_CLICKED)).toEqual(['CLEVER_TAP_EVENTS', 'MIX_PANEL_EVENTS', 'APXOR_PANEL_EVENTS']);
  expect(receivers('futureAppointment')).toEqual([]);
});

test('a name that Firebase’s own kit refuses throws towards nobody, and the others arrive', async () => {
  const logEvent = jest.fn();
  NativeModules.NativeRNFBTurboApp = {
    getConstants: () => ({ NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }] }),
    addListener: jest.fn(),
    removeListeners: jest.fn(),
  };
  NativeModules.NativeRNFBTurboAnalytics = { logEvent };
  const names = Object.values(FIRE_BASE_EVENTS);
  for (const name of names) firebaseAnalytics.logEvent(name!, {});
  await Promise.resolve();
  const heard = logEvent.mock.calls.map(([name]) => name);
  expect(names.filter((name) => !heard.includes(name))).toEqual([
    'notification_open',
    'notification_receive',
    'My_Profile_ Clicked',
  ]);
});
