import { story } from '../story.ts';

const SHAMPOO = 'Cleans gently, so that less hair breaks';

story(
  'a link opens the app, another one comes later, and each can be left',
  async ({ followLink, phone, pressBack, see, tap }) => {
    const leave = phone.device.platform === 'android' ? pressBack : () => tap('Back');
    await see(SHAMPOO);
    await followLink('zorvan://open/contactus');
    await see('We are here to help');
    await leave();
    await see(SHAMPOO);
    await leave();
    await see('Good to see you');
  },
  { link: 'http://localhost:4010/product/onion-shampoo' },
);
