import { range } from 'es-toolkit';
import type { Browser } from 'playwright-core';

import type { Backend } from '../../backend/app.ts';
import type { Brand } from '../../backend/data/brands.ts';
import { MEERA } from '../../backend/data/people.ts';
import { goTo, see, tap } from '../../e2e/journey.ts';
import { logIn } from '../../e2e/login.ts';
import { PHONE } from '../browser.ts';
import { PRODUCTS_IN_CATEGORY } from './shopBench.ts';

const [LINES, ORDERS, TRANSACTIONS] = [60, 1000, 2000];

type Entry = Readonly<Record<string, unknown>>;
type Lists = Record<string, Entry[]>;

/** Numbered copies fill a list up. What was in it stays, and can be changed. */
const fillUp = (list: Entry[], length: number, nameIn: (entry: Entry, name: string) => Entry): Entry[] =>
  list.length === 0 ? [] : [...list, ...range(list.length, length).map((number) => nameIn(list[0]!, `No. ${number}`))];

const withLines = ({ products = [], ...cart }: Lists): Lists => ({
  ...cart,
  products: fillUp(products, LINES, (line, name) => ({
    ...line,
    id: name,
    // The first line's is about to change.
    quantity: 1,
    item: { ...(line.item as Entry), id: name, sku: name, title: name },
  })),
});

const FILLED: Record<string, (data: Lists) => Lists> = {
  '/portal/cart/V2': withLines,
  '/portal/cart/multi-product-atc': withLines,
  '/portal/order': ({ orderHistory = [], ...orders }) => ({
    ...orders,
    orderHistory: fillUp(orderHistory, ORDERS, (order, orderId) => ({ ...order, orderId })),
  }),
  '/portal/wallet/all-transactions': ({ transactions = [], ...page }) => ({
    ...page,
    transactions: fillUp(transactions, TRANSACTIONS, (entry, redeemedDate) => ({ ...entry, redeemedDate })),
  }),
};

/** The same back end for a customer who has been with the brand for years. */
export const withLongLists =
  (fetch: Backend['fetch']): Backend['fetch'] =>
  async (request) => {
    const answer = await fetch(request);
    const fill = FILLED[new URL(request.url).pathname];
    if (!fill || !answer.ok) return answer;
    const { data, ...rest } = (await answer.json()) as { data: Lists };
    return Response.json({ ...rest, data: fill(data) }, { headers: answer.headers });
  };

interface Fiber {
  tag: number;
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  stateNode: unknown;
}

declare const drawnComponents: { count: number };

/** Runs in the page before the app. React tells developer tools, for which this passes, of each time that it draws. */
function countDrawn(): void {
  const drawn = { count: 0 };
  // Function, class, forwarding and memoised components; and the mark on those that have run.
  const [COMPONENTS, HAS_RUN] = [new Set([0, 1, 11, 14, 15]), 1];
  function visit(fiber: Fiber, before: Fiber | null): void {
    // How much a covered screen has drawn before it was left is chance.
    if (fiber.stateNode instanceof Element && !fiber.stateNode.checkVisibility()) return;
    if (COMPONENTS.has(fiber.tag) && fiber.flags & HAS_RUN) drawn.count += 1;
    // What React has passed over still has its old children.
    if (fiber.child === before?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child, child.alternate);
  }
  Object.assign(globalThis, {
    drawnComponents: drawn,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_: number, { current }: { current: Fiber }) => visit(current, current.alternate),
      onCommitFiberUnmount() {},
      onPostCommitFiberRoot() {},
    },
  });
}

/** Runs in the page. The answer is how many components have been drawn since the start, once none is any more. */
async function comeToRest(): Promise<number> {
  const start = performance.now();
  let before = -1;
  for (let stillFrames = 0; stillFrames < 120; stillFrames += 1) {
    if (before !== drawnComponents.count) [before, stillFrames] = [drawnComponents.count, 0];
    if (performance.now() - start > 60_000) throw new Error('The screen goes on drawing.');
    await new Promise(requestAnimationFrame);
  }
  return before;
}

/** Runs in the page. Covered screens stay in it, unseen. */
function countRows(): number {
  const texts = [...document.querySelectorAll(':not(:has(*))')].filter((it) => it.checkVisibility());
  return new Set(texts.flatMap(({ textContent }) => textContent.match(/No\. \d+/) ?? [])).size;
}

export interface Growth {
  what: string;
  count: number;
  /** More than this means that the screen grows with its list. */
  most: number;
}

/** What long lists cost, in counts that no noise moves. The back end is one of `withLongLists` and `withLargeShops`. */
export async function measureGrowth(browser: Browser, origin: string, brand: Brand): Promise<Growth[]> {
  const context = await browser.newContext(PHONE);
  await context.addInitScript(countDrawn);
  const page = await context.newPage();
  const drawnFor = async (change: () => Promise<unknown>) => {
    const before = await page.evaluate(comeToRest);
    await change();
    return (await page.evaluate(comeToRest)) - before;
  };
  const rowsOn = async (screen: string, params?: object) => {
    await goTo(page, screen, params);
    await page
      .getByText(/No\. \d+/)
      .filter({ visible: true })
      .first()
      .waitFor();
    await page.evaluate(comeToRest);
    return page.evaluate(countRows);
  };

  await page.goto(origin);
  await logIn(page, { phoneNumber: MEERA.phoneNumber });
  await page.goto(origin, { waitUntil: 'networkidle' });
  await goTo(page, 'ATCInterstitial', { products: { [`${brand}1001`]: 1 } });
  await see(page, 'Place Order');
  // Something else may be drawn during one of them.
  const steps: number[] = [];
  for (const [label, quantity] of [
    [/^incre/i, '2'],
    [/^decre/i, '1'],
    [/^incre/i, '2'],
  ] as const) {
    const step = await drawnFor(async () => {
      await page.getByLabel(label).first().click();
      await page.getByTestId('productQuantity').first().getByText(quantity).waitFor();
    });
    steps.push(step);
  }

  const orders = await rowsOn('MyProfileOrder');
  await page.getByTestId(`order-${brand}100251`).getByText('Cancel order').click();
  await tap(page, 'Cancel anyway');
  await tap(page, 'I ordered by mistake');
  await tap(page, 'Continue');
  const cancellation = await drawnFor(async () => {
    await tap(page, 'Refund to wallet');
    await see(page, /has been added to your wallet/);
  });

  const transactions = await rowsOn('MyProfileWalletTransactions');
  const growth = [
    {
      what: `Components drawn for a step of a quantity, of ${LINES} lines in the cart`,
      count: Math.min(...steps),
      most: 2000,
    },
    { what: `Components drawn for a cancellation, of ${ORDERS} orders`, count: cancellation, most: 1000 },
    { what: `Rows at rest, of ${ORDERS} orders`, count: orders, most: 60 },
    { what: `Rows at rest, of ${TRANSACTIONS} transactions`, count: transactions, most: 150 },
  ];
  for (const [name, shopUi] of Object.entries({ tabs: 'A', filters: 'B' })) {
    const count = await rowsOn('Shop', { shopUi });
    growth.push({ what: `Products at rest, of ${PRODUCTS_IN_CATEGORY} in the shop with ${name}`, count, most: 40 });
  }
  await context.close();
  return growth;
}
