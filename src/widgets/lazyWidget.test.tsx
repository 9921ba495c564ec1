import { render, screen } from '@testing-library/react-native';
import { noop } from 'es-toolkit';
import { Text } from 'react-native';

import { lazyWidget, loadWidgets } from './lazyWidget';
import { ScreenProvider } from './runtime';
import { WidgetMap } from './runtime/WidgetMap';
import type { PageContext } from './types';
import { installWidgets } from './widgetTable';

const drawn = jest.fn();
function Balance(props: { title: string }) {
  drawn(props);
  return <Text>{props.title}</Text>;
}
Balance.actions = ['onTopUp'];
Balance.context = ['balance'];

const actions = { onTopUp: noop, onAddToCart: noop };
const widgets = [{ type: 'BALANCE', data: { props: { title: 'Wallet' } } }];
const page = (context: PageContext) => (
  <ScreenProvider value={{ actions, context }}>
    <WidgetMap widgets={widgets} />
  </ScreenProvider>
);

test('a lazy widget gets what it declares, and draws again for nothing else', async () => {
  const unused = jest.fn();
  installWidgets({ BALANCE: lazyWidget(async () => Balance), OTHER: lazyWidget(unused) });
  await render(page({ balance: 250, cartCount: 1 }));
  await screen.rerender(page({ balance: 250, cartCount: 2 }));
  await screen.rerender(page({ balance: 100, cartCount: 2 }));
  expect(drawn.mock.calls.map(([props]) => [props.actions, props.dynamicState])).toEqual([
    [{ onTopUp: expect.any(Function) }, { balance: 250 }],
    [{ onTopUp: expect.any(Function) }, { balance: 100 }],
  ]);
  expect(unused).not.toHaveBeenCalled();
});

test('a page loads its widgets ahead, and one that fails holds up no other', async () => {
  const load = jest.fn(async () => Balance);
  const table = { BROKEN: lazyWidget(() => Promise.reject(new Error('offline'))), BALANCE: lazyWidget(load) };
  installWidgets(table);
  await loadWidgets([{ type: 'BROKEN' }, ...widgets]);
  expect(load).toHaveBeenCalled();
  await render(page({}));
  expect(screen.getByText('Wallet')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(1);
});
