import { sumBy } from 'es-toolkit';

import type { Phone } from '../../testing/phone.ts';
import { withField } from '../../testing/withField.ts';

/** How a customer's things stand, as far as their screens tell. */
export interface Standing {
  /** By their numbers. */
  orders: Readonly<Record<string, string>>;
  /** By their ids. */
  finishedTasks: readonly string[];
  appointments: readonly string[];
  cards: readonly string[];
  addresses: readonly string[];
  balance: string;
}

/** The screens on which they can be seen. */
export const SCREENS_OF_STANDING = [
  'MyProfileOrder',
  'CommsHomePage',
  'HabitHome',
  'SavedPaymentMethods',
  'MyProfileAddress',
  'MyProfileWallet',
] as const;

const valuesOf = (field: string, value: unknown) => withField(field, value).map((record) => String(record[field]));

/** Asks the back end, on the customer's other phone. */
export async function askStanding(phone: Phone): Promise<Standing> {
  const ask = async (path: string) => (await phone.ask('GET', path)).data;
  const user = await ask('user');
  const orders = withField('orderId', await ask('order'));
  const tasks = withField('status', await ask('growth/home?version=v2'));
  return {
    orders: Object.fromEntries(orders.map(({ orderId, status }) => [String(orderId), String(status)])),
    finishedTasks: tasks.flatMap(({ id, status }) => (status === 'COMPLETED' ? [String(id)] : [])),
    appointments: valuesOf('appointmentTime', await ask('user/content')),
    cards: valuesOf('card_number', await ask(`wallet/list-cards?customerId=${String(user?.juspayCustomerId)}`)),
    addresses: valuesOf('fullName', await ask('address/V2')),
    balance: String((await ask('wallet/display-wallet-points'))?.balance),
  };
}

const amountIn = (text: string) => Number(text.replaceAll(/[^\d.]/g, ''));

interface IPage {
  route?: string;
  texts: readonly string[];
  /** By the names that tests know them by. */
  marks: readonly { id: string; text: string }[];
}

/** What the screen says otherwise than the back end. Of a long list it shows only a part. */
export function findStale({ route, marks, texts }: IPage, standing: Standing): string | undefined {
  const textsOf = (id: string) => marks.filter((mark) => mark.id === id).map(({ text }) => text);
  const cards = texts.flatMap((text) => /\d{4}-X+-\d{4}$/.exec(text)?.[0] ?? []);
  const lists: [what: string, shown: readonly string[], kept: readonly string[], screen: string][] = [
    ['the appointments', textsOf('appointmentTime'), standing.appointments, 'CommsHomePage'],
    ['the addresses of', textsOf('deliveryName'), standing.addresses, 'MyProfileAddress'],
    ['the cards', route === 'SavedPaymentMethods' ? [...new Set(cards)] : [], standing.cards, 'SavedPaymentMethods'],
  ];
  for (const [what, shown, kept, screen] of lists) {
    const tally = (all: readonly string[], one: string) => sumBy(all, (it) => Number(it === one));
    const isTooMany = shown.some((one) => tally(shown, one) > tally(kept, one));
    // Its own screen shows all of them, or says that it has failed.
    const isTooFew = route === screen && shown.length > 0 && shown.length < kept.length;
    if (isTooMany || isTooFew) return `The screen shows ${what} ${shown.join(', ')}, and there are ${kept.join(', ')}`;
  }
  for (const { id, text } of marks) {
    const [kind, number = ''] = id.split('-');
    const status = standing.orders[number];
    if (kind === 'order' && !(status && text.startsWith(status)))
      return `The screen shows order ${number} as "${text.slice(0, 20)}", and it is "${status}"`;
    const isShownDone = /Done|Collected/.test(text);
    if (kind === 'habitTask' && isShownDone !== standing.finishedTasks.includes(number))
      return `The screen shows task ${number} as ${isShownDone ? 'done' : 'open'}, and it isn't`;
  }
  const balance = texts.find((text) => text.startsWith('Current Wallet Balance'));
  return balance && amountIn(balance) !== Number(standing.balance)
    ? `The screen says "${balance}", and it is ${standing.balance}`
    : undefined;
}
