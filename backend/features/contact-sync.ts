import type { Context } from 'hono';

import type { Sent } from '@/core/shape';
import type { syncAnswer } from '@/screens/home/contact-sync/contactRequests';

import { ok } from '../answers.ts';
import { newCustomers } from '../customers.ts';
import { contactsPage, CUSTOMERS_SINCE, friendsWidgets } from '../data/home/contacts.ts';
import { record, textOf } from '../requests.ts';
import type { Feature } from '../site.ts';

interface Contact {
  phoneNumber?: unknown;
}

const sinceWhen = ({ phoneNumber }: Contact) => CUSTOMERS_SINCE[textOf(phoneNumber).slice(-10)];

/** Tells customers whom of their contacts they would meet here. */
export const contactSync: Feature = ({ api, brand, shared }) => {
  const customers = shared(newCustomers);
  const found = new Map<string, object[]>();
  const nameOf = (c: Context) => customers.whoAsks(c)?.id ?? 'guest';

  api.post('/user/sync-contacts', record, (c) => {
    const { contacts } = c.req.valid('json');
    const all: Contact[] = Array.isArray(contacts) ? contacts : [];
    const compared = all.map((contact) => {
      const customerSince = sinceWhen(contact);
      return {
        ...contact,
        phoneNumber: textOf(contact.phoneNumber),
        exists: customerSince !== undefined,
        customerSince,
      };
    });
    const matches = compared.filter(({ exists }) => exists);
    found.set(nameOf(c), matches);
    return ok(c, {
      contacts: compared,
      numberOfContacts: matches.length,
      actions: [{ action: 'APP_NAV', actionData: { path: 'ContactSync', shouldReplace: true } }],
    } satisfies Sent<typeof syncAnswer>);
  });

  api.get('/user/synced-contacts', (c) => {
    const contacts = found.get(nameOf(c)) ?? [];
    return ok(c, { contacts, numberOfContacts: contacts.length });
  });

  api.get('/user/synced-contacts-widgets', (c) =>
    ok(c, friendsWidgets(brand, new URL(c.req.url).origin, found.has(nameOf(c)))),
  );

  api.get('/user/synced-contacts-page', (c) => ok(c, { pageData: contactsPage(brand, new URL(c.req.url).origin) }));
};
