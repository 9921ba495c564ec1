import { act } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { propertiesOf } from '@testing/events';
import { mountApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';
import { useEffect } from 'react';

import { navigationRef } from '@/core/navigation/navigationRef';

import { trackEvent } from './analytics/useAnalytics';
import { GO_BACK, type IActions, useActions, useActionsWhileFocused } from './useActions';

/** Those of the open menu. */
let [atOnce, late]: IActions[] = [];
jest.mock('../menu/ConsultationMenu', () => ({ ConsultationMenuScreen: MockMenu }));
function MockMenu() {
  const hooks = [useActions(), useActionsWhileFocused()];
  useEffect(() => {
    [atOnce, late] = hooks;
  });
  return null;
}

const CTA = { label: 'Book', action: 'APP_NAV', actionData: { path: 'Cart' } };
const EVENT = 'CTA Action Clicked-SO (LUMO)';

test('an event that fails is sent once more under its bare name', () => {
  const arrived: string[] = [];
  connectCore({
    pushAnalytics(name) {
      if (name.endsWith('(LUMO)')) throw new Error('Refused');
      arrived.push(name);
    },
  });
  trackEvent('CTA Action Clicked');
  expect(arrived).toEqual(['CTA Action Clicked']);
});

test('a call to action leads on, and is reported with its source', async () => {
  const app = await mountApp();
  const withSource = { ...CTA, source: 'server' };
  for (const [cta, source] of [[CTA], [CTA, 'Question'], [withSource, 'Question']] as const) {
    await open('SOConsultationMenu');
    await act(async () => atOnce!.genericCtaHandler(cta, source));
    await app.until(() => expect(app.route()?.name).toBe('Cart'));
  }
  const pressed = { state: 'Book', ...CTA };
  expect(await propertiesOf(EVENT)).toEqual([
    pressed,
    { ...pressed, source: 'Question' },
    { ...pressed, source: 'server' },
  ]);
});

test('a late step leaves the screen alone that has opened above its own', async () => {
  const app = await mountApp();
  await open('SOConsultationMenu');
  await open('ContactSync');
  await act(async () => {
    late!.genericActionHandler(GO_BACK);
    late!.genericCtaHandler(CTA);
  });
  await app.pass(1000);
  expect(app.stack()).toEqual(['Root', 'SOConsultationMenu', 'ContactSync']);
  expect(await propertiesOf(EVENT)).toEqual([]);

  await act(async () => navigationRef.goBack());
  await act(async () => late!.genericActionHandler(GO_BACK));
  await app.until(() => expect(app.stack()).toEqual(['Root']));
});
