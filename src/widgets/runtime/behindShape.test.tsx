/*
 * Draws sample widgets the way a page does: installWidgets puts two shaped views in the table, and
 * show() hands nodes to WidgetMap inside a ScreenProvider. NoteView records its props in `drawn`,
 * without the children, so that a test can compare what was sent with what came through.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { list, needed, record, text } from '@/core/shape';

import type { IWidgetNode } from '../types';
import { installWidgets } from '../widgetTable';
import { behindShape, type WidgetProps } from './behindShape';
import { ScreenProvider } from './ScreenContext';
import { WidgetMap } from './WidgetMap';

const note = record({ title: needed(text), lines: list(text) });
const drawn = jest.fn();
beforeEach(() => drawn.mockClear());

/**
 * NoteView is hoisted, but its lists are set only after this call. They still count, since
 * behindShape reads them through getters.
 */
const Note = behindShape(note, NoteView);
function NoteView({ children, ...props }: WidgetProps<typeof note>) {
  drawn(props);
  return <Text>{children ?? props.title}</Text>;
}
NoteView.actions = ['onRead', 'menu'];
NoteView.context = ['category'];

const links = record({ actions: list(text) });
const Links = behindShape(links, ({ actions }: WidgetProps<typeof links>) => <Text>{actions?.join() ?? 'None'}</Text>);

// @ts-expect-error A view can't read what its shape doesn't name.
behindShape(note, ({ titel }: { titel?: string }) => titel);

installWidgets({ NOTE: () => Note, LINKS: () => Links });
const onOpen = () => {};
const PAGE = {
  actions: { onRead: () => {}, onOther: () => {}, menu: { onOpen } },
  context: { category: 'hair', other: 1 },
};
const show = (...widgets: IWidgetNode[]) =>
  render(
    <ScreenProvider value={PAGE}>
      <WidgetMap widgets={widgets} index={3} />
    </ScreenProvider>,
  );

test('a view gets what fits its shape, what it declares of the page, and the widgets inside it', async () => {
  const inner = { type: 'NOTE', data: { props: { title: 'Inner' } } };
  // The number 7 arrives as text, the object among the lines is dropped, and onLayout goes because
  // the shape doesn't name it.
  await show({ type: 'NOTE', data: { props: { title: 7, lines: ['a', {}], onLayout: 'x' }, widgets: [inner] } });
  expect(drawn).toHaveBeenCalledWith({
    title: '7',
    lines: ['a'],
    index: 3,
    actions: { onRead: expect.any(Function), menu: { onOpen } },
    dynamicState: { index: 3, category: 'hair' },
  });
  expect(screen.getByText('Inner')).toBeVisible();
});

test('a misfit draws nothing', async () => {
  await show({ type: 'NOTE', data: { props: { title: {} } } });
  expect(drawn).not.toHaveBeenCalled();
});

test('what the back end sends in the place of the page’s own does no harm', async () => {
  await show({
    type: 'NOTE',
    data: { props: { title: 'a', actions: { onRead: 'x', menu: 1 }, dynamicState: 1, index: {} } },
  });
  // Neither 'x' nor 1 is an operation, so actions ends up empty; 1 is no record either, so
  // dynamicState falls back to an empty one.
  expect(drawn).toHaveBeenCalledWith({ title: 'a', actions: {}, dynamicState: {} });
});

test('a field of the shape is never filled with the page’s of the same name', async () => {
  // The second node sends no actions. Its None shows that the page's record was not put in their
  // place.
  await show({ type: 'LINKS', data: { props: { actions: ['a', 'b'] } } }, { type: 'LINKS' });
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['a,b', 'None']);
});
