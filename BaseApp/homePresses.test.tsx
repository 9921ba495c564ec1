import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { layOut } from '@testing/layOut';
import { createPhone } from '@testing/phone';
import { QueryProvider } from '@testing/queryClient';
import { createStandIn } from '@testing/standIn';
import { delay, isEqual, isPlainObject, mapValues, noop, uniqBy, without } from 'es-toolkit';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { BRAND_CONFIG } from '@/config/brand';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { useHomeActions } from '@/screens/home/useHomeActions';
import { loadWidgets } from '@/widgets/lazyWidget';
import { WidgetTree } from '@/widgets/runtime';
import type { IWidgetNode } from '@/widgets/types';

import { MEERA } from '../backend/data/people.ts';
import { installCatalogue } from './catalogue';

const NEWCOMER = '9000000001';
const NUDGED = '9000000240';

/** A press on it opens a sheet, which has the actions. */
const NOT_HERE = ['CONFIRM_DIAGNOSIS'];

const CALL = { name: 'ENDPOINT', data: { endpointType: 'POST', endpointUrl: 'page/card-action' } };
const ADD = { name: 'ADD_TO_CART', data: { product: { sku: 'ZV1001' } } };

type Action = typeof CALL | typeof ADD;

/** Some of their buttons look the same while the action runs; a tracker's is busy for a call alone. */
const isQuiet = (views: string, action: Action) =>
  /HABIT_CARD|GROWTH_TRACKER/.test(views) || (action === ADD && views.includes('PROGRESS_TRACKER'));

/** The same data with `action` in the place of each action that it describes, in whichever spelling. */
function asking(action: Action, value: unknown): unknown {
  if (Array.isArray(value)) return value.map((item) => asking(action, item));
  if (!isPlainObject(value)) return value;
  const record = mapValues(value, (field) => asking(action, field));
  if (typeof value.actionName === 'string') return { ...record, actionName: action.name, params: action.data };
  if (typeof value.action !== 'string') return record;
  return { ...record, action: action.name, actionData: action.data, appNavigationData: action.data };
}

/** The names of the views that draw it. */
const viewsOf = (value: unknown): string[] =>
  typeof value === 'object'
    ? Object.entries(value ?? {}).flatMap(([key, field]) =>
        /^(type|Slide|GridItem)$/.test(key) && typeof field === 'string' ? field : viewsOf(field),
      )
    : [];

const standIn = createStandIn();
/** What the customer has sent. */
const sent: string[] = [];
let answers = Promise.resolve();

/** What views ask for comes at once, with `action` in it; what a press sends is answered when `answers` is over. */
function connect(action: Action): void {
  connectCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    async fetch(input, init) {
      const request = new Request(input, init);
      if (request.method === 'GET') return Response.json(asking(action, await (await standIn.fetch(request)).json()));
      sent.push(new URL(request.url).pathname);
      await answers;
      return Response.json({ isError: false, status: true, data: {} });
    },
  });
}

/** The widgets of all sample customers' home pages, each kind once. */
async function samples(): Promise<IWidgetNode[]> {
  const pages = ['', MEERA.phoneNumber, NEWCOMER, NUDGED].map(async (phoneNumber) => {
    const phone = createPhone(standIn);
    if (phoneNumber) await phone.logIn(phoneNumber);
    const { data: nodes } = await phone.ask('GET', 'page/home');
    const { data: lazyData = {} } = await phone.ask('POST', 'page/lazy', { page: 'home' });
    return Object.values(nodes as Record<string, IWidgetNode>).map((node) => ({
      ...node,
      data: node.data ?? (lazyData[String(node.widgetIdentifier)] as IWidgetNode['data']),
    }));
  });
  return uniqBy((await Promise.all(pages)).flat(), (node) => viewsOf(node).join());
}

function Home({ node }: { node: IWidgetNode }) {
  const [{ context }, actions] = useHomeActions();
  return <WidgetTree pageData={[node]} additionalActions={actions} context={context} />;
}

const pass = (milliseconds: number) => act(() => delay(milliseconds));

/** As a finger does it: `fireEvent` would wait for a press that returns its promise. */
const press = (button: ReturnType<typeof screen.getByRole>) =>
  act(async () => void button.props.onClick({ stopPropagation: noop }));

/** What comes of two quick presses on each button that shows. */
async function pressAllTwice(): Promise<string[]> {
  const outcomes: string[] = [];
  for (const button of screen.queryAllByRole('button')) {
    // The second press would close it again.
    if (button.props.accessibilityState?.expanded !== undefined) continue;
    const { promise, resolve: answer } = Promise.withResolvers<void>();
    answers = promise;
    sent.length = 0;
    await press(button);
    await press(button);
    await pass(10);
    const isShown = screen.queryAllByRole('button', { busy: true }).length > 0;
    if (sent.length > 0) outcomes.push(`${sent.length} sent, ${isShown ? 'shown' : 'unseen'}`);
    answer();
    await pass(10);
  }
  return outcomes;
}

test.each([CALL, ADD])(
  'two presses send one "$name" and show that it is under way, whichever widget of the home page has it',
  async (action) => {
    installCatalogue();
    await ProtectedStorageAsync.setItem(LOCAL_STORAGE_KEYS.SHOW_STEP_PROGRESS_INDICATOR, 'true');
    connect(action);
    const outcomes: Record<string, string[]> = {};
    for (const sample of await samples()) {
      const node = asking(action, sample) as IWidgetNode;
      if (isEqual(node, sample) || NOT_HERE.includes(node.type ?? '')) continue;
      await loadWidgets(viewsOf(node).map((type) => ({ type })));
      await render(
        <GestureHandlerRootView>
          <QueryProvider>
            <NavigationContainer>
              <Home node={node} />
            </NavigationContainer>
          </QueryProvider>
        </GestureHandlerRootView>,
      );
      await layOut();
      await pass(50);
      const found = await pressAllTwice();
      for (const closed of screen.queryAllByRole('button', { expanded: false })) {
        await fireEvent.press(closed);
        found.push(...(await pressAllTwice()));
      }
      outcomes[viewsOf(node).join()] = found;
      await screen.unmount();
    }
    const wrong = Object.entries(outcomes).filter(([views, found]) => {
      const unexpected = without(found, '1 sent, shown', isQuiet(views, action) ? '1 sent, unseen' : '');
      return found.length === 0 || unexpected.length > 0;
    });
    expect(wrong).toEqual([]);
  },
  120_000,
);
