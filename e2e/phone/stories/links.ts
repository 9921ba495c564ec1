import { deepEqual } from 'node:assert/strict';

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

    await pressBack();
    await see('Good to see you');
    deepEqual(phone.deeds, ['hides the splash picture']);
    await pressBack();
    deepEqual(phone.deeds, ['hides the splash picture', 'leaves the app']);
  },
  { link: 'http://localhost:4010/product/onion-shampoo' },
);
