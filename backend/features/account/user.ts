import { ok, refuse } from '../../answers.ts';
import { newCustomers, userRecord } from '../../customers.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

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

/** Who the customer is. */
export const user: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);

  api.get('/user', (c) => {
    const customer = customers.whoAsks(c);
    return ok(c, customer ? userRecord(customer) : GUEST);
  });

  api.post('/user', customers.only, record, (c) => {
    const { firstName, lastName, updatedEmail } = c.req.valid('json');
    const email = textOf(updatedEmail);
    if (!textOf(firstName)) return refuse(c, 400, 'Please enter your first name.');
    if (email && !/^\S+@\S+\.\S+$/.test(email)) return refuse(c, 400, 'Please enter a valid email address.');
    const details = { firstName: textOf(firstName), lastName: textOf(lastName), email, emailRegistered: email !== '' };
    const customer = Object.assign(c.get('customer'), details);
    return ok(c, userRecord(customer), 'Your profile has been updated.');
  });

  api.post('/user/v2', customers.only, (c) => {
    const customer = c.get('customer');
    customers.remove(customer);
    // Their questions and replies stay in the community, which reads the name here.
    customer.firstName = '';
    return ok(c);
  });

  /* Where the customer came from, on which phone. */
  api.post('/user/data', customers.only, record, (c) => ok(c));
};
