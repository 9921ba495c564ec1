/*
 * Checks how the app starts and how it is left: from a link, from a second link on top of it, and
 * after a start without a network. The phone's list of deeds shows what the app asked of the
 * system.
 */
import { deepEqual, equal } from 'node:assert/strict';

import { story } from '../story.ts';

const OF_SHAMPOO = 'Cleans gently, so that less hair breaks';

story(
  'a link opens the app, another one comes later, and each can be left',
  async ({ followLink, phone, pressBack, see, tap }) => {
    const isAndroid = phone.device.platform === 'android';
    const leave = isAndroid ? pressBack : () => tap('Back');
    await see(OF_SHAMPOO);
    await followLink('zorvan://open/contactus');
    await see('We are here to help');
    await leave();
    await see(OF_SHAMPOO);
    await leave();
    await see('Good to see you');
    if (!isAndroid) return;

    // The first press on the home page may do nothing to the phone, so the deeds are unchanged.
    // Only the second adds "leaves the app".
    await pressBack();
    await see('Good to see you');
    const before = ['asks for android.permission.POST_NOTIFICATIONS', 'hides the splash picture'];
    deepEqual(phone.deeds, before);
    await pressBack();
    deepEqual(phone.deeds, [...before, 'leaves the app']);
  },
  { link: 'http://localhost:4010/product/onion-shampoo' },
);

story(
  'a start that failed is made anew by its button alone',
  async ({ leaveAndReturn, phone, see, tap }) => {
    await phone.clock.pass(5000);
    await see('Refresh');
    await leaveAndReturn();
    // Still the last deed, so coming back didn't restart the app by itself.
    equal(phone.deeds.at(-1), 'hides the splash picture');
    await tap('Refresh');
    equal(phone.deeds.at(-1), 'restarts');
  },
  { platforms: ['ios'], isOffline: true },
);
