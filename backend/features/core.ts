import { isPlainObject } from 'es-toolkit';
import { validator } from 'hono/validator';

import { ok, refuse } from '../answers.ts';
import { appConfig } from '../data/appConfig.ts';
import { textCopies } from '../data/textCopies.ts';
import type { Feature } from '../site.ts';

const GUEST = {
  id: '',
  isLoggedIn: false,
  firstName: '',
  lastName: '',
  email: '',
  phoneNumber: '',
  walletAmount: 0,
  walletPoints: 0,
  juspayCustomerId: '',
  emailRegistered: false,
  repeatUser: false,
};

/** What the app asks for at every launch, and where it reports its troubles. */
export const core: Feature = ({ api, brand }) => {
  api.get('/utility/app-config-merge', (c) => ok(c, appConfig(brand, new URL(c.req.url).origin)));

  api.get('/utility/ruro/app-text-copies-config', (c) => ok(c, textCopies(brand)));

  api.get('/user', (c) => ok(c, GUEST));

  const event = validator('json', (body, c) => {
    return isPlainObject(body) && typeof body.name === 'string' ? body : refuse(c, 400, 'An event needs a name.');
  });
  api.post('/utility/app-events/', event, (c) => ok(c));
};
