import { fireEvent, screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { createStandIn } from '@testing/standIn';

import { MEERA, type Person } from '../../../../backend/data/people.ts';

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);

async function visit(route: string, { customer, failing }: { customer?: Person; failing?: string } = {}) {
  const standIn = createStandIn();
  if (failing) standIn.faults.set({ path: `/portal/${failing}`, kind: 'failing', times: 1 });
  const app = await mountApp({ customer, standIn });
  await openScreen(route);
  return { ...app, asked: (path: string) => standIn.requests.filter((it) => it.path === `/portal/${path}`) };
}

const QUERY = {
  name: 'Arjun',
  email: 'arjun@example.com',
  phoneNumber: '9000000001',
  subject: 'Late',
  message: 'Where is it?',
};

test('a query that is not accepted says so and stays; a double press then sends it once', async () => {
  const app = await visit('MyProfileContactUs');
  await screen.findByText('We are here to help');
  expect(screen.queryByTestId('loading-sections')).toBeNull();
  for (const [field, text] of Object.entries(QUERY)) await type(field, text);

  app.standIn.faults.set({ path: '/portal/page/contact-us', kind: 'empty', times: 1 });
  await press('Submit');
  await screen.findByText('Your message could not be sent. Please try again.');

  app.standIn.faults.set({ path: '/portal/page/contact-us', kind: 'slow' });
  await press('Submit');
  await press('Submit');
  await app.until(() => expect(app.stack()).toEqual(['Root']));
  const sent = { ...QUERY, category: '' };
  expect(app.asked('page/contact-us').map(({ body }) => body)).toEqual([sent, sent]);
  expect(app.asked('user/user-info')).toEqual([]);
});

test('a customer gets their cards in place of the form', async () => {
  const app = await visit('MyProfileContactUs', { customer: MEERA });
  await screen.findByText('Your consultations');
  expect(screen.queryByText('Submit')).toBeNull();
  expect(app.asked('user/user-info')).toHaveLength(1);
});

test.each([
  ['the page', 'page/ruro/contact-us', 'Your consultations', 'Email us'],
  ['the customer’s cards', 'user/user-info', 'Email us', 'Your consultations'],
])('when %s can’t be had, a toast says so and the rest shows', async (_, failing, shown, missing) => {
  const app = await visit('MyProfileContactUs', { customer: MEERA, failing });
  await screen.findByText('Something went wrong. Please try again later.');
  await screen.findByText(shown);
  await app.pass(1000);
  expect([/^Try again$/, missing].filter((text) => screen.queryByText(text))).toEqual([]);
  expect([screen.queryByTestId('loading-sections'), screen.queryByLabelText('Loading')]).toEqual([null, null]);
});

test('the FAQ loads at the second try; a search covers all topics, and closing it returns to the chosen one', async () => {
  const [ofOrders, ofDelivery] = ['Can I cancel an order?', 'Is the packaging discreet?'];
  const shown = () => [ofOrders, ofDelivery].filter((question) => screen.queryByText(question));
  await visit('MyProfileFAQ', { failing: 'page/ruro/faq' });
  await press('Try again');
  await press('Orders');
  expect(shown()).toEqual([ofOrders]);

  await fireEvent.press(screen.getByTestId('searchIcon'));
  await type('searchInputBox', 'PLAIN box');
  expect(shown()).toEqual([ofDelivery]);
  await type('searchInputBox', ' ');
  expect(shown()).toEqual([ofDelivery]);
  await fireEvent.press(screen.getByTestId('closeSearchButton'));
  expect(shown()).toEqual([ofOrders]);

  await press('Orders');
  expect(shown()).toEqual([ofOrders, ofDelivery]);
});
