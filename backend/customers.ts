import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';

import { refuse } from './answers.ts';
import type { Person } from './data/people.ts';
import { DEV, ISHA, KAVYA, MEERA, NEHA, ROHAN, TARA, ZOYA } from './data/people.ts';

/** Every login token begins with it, so that checks know one wherever it turns up. */
export const TOKEN_MARK = 'login-token-';

/** What the app is told of a logged-in customer. An e-mail address can be given once. */
export const userRecord = (customer: Person) => ({ ...customer, isLoggedIn: true, isEmailEditable: !customer.email });

/** The customers of a back end, and which of them hold a login. */
export function newCustomers() {
  const customers = new Map<string, Person>(
    [MEERA, TARA, ISHA, NEHA, ROHAN, KAVYA, DEV, ZOYA].map((person) => [person.phoneNumber, { ...person }]),
  );
  const holders = new Map<string, Person>();
  let lastId = 1_050_000;

  function newToken(customer: Person): string {
    const token = TOKEN_MARK + crypto.randomUUID();
    holders.set(token, customer);
    return token;
  }

  /** An app that has only its refresh token left gets a new access token with the answer. */
  function whoAsks(c: Context): Person | undefined {
    const customer = holders.get(c.req.header('tljwt') ?? '');
    if (customer) return customer;
    const renewing = holders.get(c.req.header('tlrefreshtoken') ?? '');
    if (renewing) c.header('tljwt', newToken(renewing));
    return renewing;
  }

  return {
    find: (phoneNumber: string) => customers.get(phoneNumber),
    findByEmail: (email: string) =>
      [...customers.values()].find((it) => it.email.toLowerCase() === email.toLowerCase()),

    signUp(details: Pick<Person, 'phoneNumber' | 'firstName' | 'lastName' | 'email'>): Person {
      const customer: Person = {
        ...details,
        id: String(++lastId),
        emailRegistered: details.email !== '',
        repeatUser: false,
        walletAmount: 0,
        walletPoints: 0,
        juspayCustomerId: '',
      };
      customers.set(customer.phoneNumber, customer);
      return customer;
    },

    logIn: (customer: Person) => ({ tljwt: newToken(customer), tlrefreshtoken: newToken(customer) }),

    logOut(c: Context): void {
      for (const name of ['tljwt', 'tlrefreshtoken']) holders.delete(c.req.header(name) ?? '');
    },

    remove(customer: Person): void {
      customers.delete(customer.phoneNumber);
      for (const [token, holder] of holders) if (holder === customer) holders.delete(token);
    },

    whoAsks,

    holderOf: (token = '') => holders.get(token),

    /** Lets only logged-in customers pass, and tells the route who it is. */
    only: createMiddleware<{ Variables: { customer: Person } }>(async (c, next) => {
      const customer = whoAsks(c);
      if (!customer) return refuse(c, 401, 'Please login again.');
      c.set('customer', customer);
      await next();
      return undefined;
    }),
  };
}
