/*
 * Draws the same nodes in two ways and compares what the probes receive. WidgetColumn leaves out
 * what the page lacks and adds the standard actions, whereas createWidgetTree fills the gaps with
 * null or an idle function. The second test also checks that a finished tree is not drawn again.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { createProbe, propsOf, takeDrawn, widget } from '@testing/widgetProbe';

import { installWidgets } from '../widgetTable';
import { createWidgetTree } from './createWidgetTree';
import { WidgetColumn } from './WidgetColumn';

const Probe = createProbe({ actions: ['onBuy', 'onMissing'], context: ['name', 'count', 'index'] });
const Relay = createProbe({ mapAllActions: true, mapAllContext: true });
installWidgets({ PROBE: () => Probe, RELAY: () => Relay });

const onBuy = () => undefined;
/**
 * The empty node and the unknown type come first, so the widgets after them show that neither
 * stops the rest.
 */
const nodes = [
  null,
  widget('NOBODY', 'unknown'),
  widget('PROBE', 'outer', { from: 'Shelf' }, [widget('PROBE', 'inner')]),
  widget('RELAY', 'relay'),
];

beforeEach(takeDrawn);

test('a column gives its widgets no places, and hands on all to a widget that relays it', async () => {
  await render(
    <NavigationContainer>
      <WidgetColumn pageData={nodes} additionalActions={{ onBuy }} context={{ name: 'Meera', count: 0 }} />
    </NavigationContainer>,
  );
  // The count of 0 is missing here because pickContext drops empty values other than false.
  const given = { dynamicState: { name: 'Meera' }, actions: { onBuy: expect.any(Function) } };
  expect(propsOf('outer')).toEqual({ title: 'outer', from: 'Shelf', index: undefined, ...given });
  // The inner node sends no `from` of its own; in a column it gets the outer one's.
  expect(propsOf('inner')).toEqual({ title: 'inner', from: 'Shelf', index: undefined, ...given });
  expect(propsOf('relay')?.actions).toMatchObject({ onBuy: expect.any(Function), onReadMore: expect.any(Function) });
});

test('a tree that is built once fills what the page lacks', async () => {
  const Tree = createWidgetTree(nodes, { onBuy }, { count: 0, other: 1 });
  const { rerender } = await render(<Tree />);
  const given = {
    dynamicState: { name: null, count: 0, index: null },
    actions: { onBuy, onMissing: expect.any(Function) },
  };
  expect(propsOf('outer')).toEqual({ title: 'outer', from: 'Shelf', ...given });
  expect(propsOf('inner')).toEqual({ title: 'inner', ...given });
  expect(propsOf('relay')).toMatchObject({ dynamicState: { count: 0, other: 1 }, actions: { onBuy } });
  expect(takeDrawn()).toEqual(['inner', 'outer', 'relay']);
  // The elements and the context value were made once, outside the component, so React finds them
  // unchanged and skips the probes.
  await rerender(<Tree />);
  expect(takeDrawn()).toEqual([]);
});
