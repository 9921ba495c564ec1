/*
 * Checks what `createContainer` hands to a section, by rendering its containers around a mock
 * `View` and reading the props which that mock was called with. The first tests follow the page's
 * values and the entry's data into those props and count the draws. The later ones use the frame's
 * title and the error log to see when a section is left out and under which name a failure is
 * recorded.
 */
import { render, screen } from '@testing-library/react-native';
import { noop } from 'es-toolkit';
import type { ReactElement } from 'react';

import { needed, record, text } from '@/core/shape';
import { crashReporter } from '@/platform/diagnostics/crash-reporting';
import { ScreenProvider } from '@/widgets/runtime';
import type { PageContext } from '@/widgets/types';

import { createContainer } from '.';

const View = jest.fn<null, [object]>(() => null);
// The tests share `View`, so its calls are cleared to let each count start at zero. `void` keeps
// the hook from returning the mock, since Jest accepts only a promise or nothing from a hook.
beforeEach(() => void View.mockClear());

const Container = createContainer(
  {
    identifier: 'NOTE',
    data: record({ note: text }),
    context: ['category', 'showProductPricing', 'index', 'sectionName'],
    actions: ['onShare'],
  },
  View,
);

test('without a page and an entry, a section gets the defaults', async () => {
  await render(<Container />);
  expect(View.mock.lastCall?.[0]).toEqual({
    data: {},
    sectionData: {},
    dynamicState: { category: 'hair', showProductPricing: true, index: 0, sectionName: '' },
    actions: { onShare: noop },
  });
});

test('a section gets what its row names, and draws again only when that changes', async () => {
  // This element is made once, so a rerender reaches the container through the screen context and
  // not through new props. `text` turns the number 7 into '7', and `other` is dropped because the
  // shape doesn't name it.
  const widget = <Container index={3} widgetProps={{ id: 'w3' }} widgetData={{ data: { note: 7, other: 1 } }} />;
  const onPage = (context: PageContext): ReactElement => (
    <ScreenProvider value={{ context, actions: { onShare: () => {}, onRatingClick: () => {} } }}>
      {widget}
    </ScreenProvider>
  );
  await render(onPage({ category: 'skin', showProductPricing: false, faqs: [] }));
  // The row doesn't name `faqs`, so this change must not reach `View`, although `onPage` also
  // makes new handlers each time.
  await screen.rerender(onPage({ category: 'skin', showProductPricing: false, faqs: [{ title: 'Why?' }] }));
  expect(View.mock.calls.map(([input]) => input)).toEqual([
    {
      data: { note: '7' },
      sectionData: {},
      dynamicState: { category: 'skin', showProductPricing: false, index: 3, sectionName: 'w3' },
      actions: { onShare: expect.any(Function) },
    },
  ]);
  // The category changes, and the missing `showProductPricing` goes from false to its default,
  // true. Both arrive in one second draw.
  await screen.rerender(onPage({ category: 'sleep' }));
  expect(View).toHaveBeenCalledTimes(2);
});

// 'hidden' fits the shape but is refused by `shows`. The empty record lacks the needed `note`, so
// reading it gives undefined and neither frame nor title is drawn.
test.each([
  [{ note: 'Shake it' }, 1],
  [{ note: 'hidden' }, 0],
  [{}, 0],
])('the title stands only over a section that shows: %j', async (data, titles) => {
  const Picky = createContainer(
    { identifier: 'NOTE', data: record({ note: needed(text) }), shows: (input) => input.data.note !== 'hidden' },
    View,
  );
  await render(<Picky widgetData={{ data, sectionData: { title: 'Note' } }} />);
  expect(screen.queryAllByText('Note')).toHaveLength(titles);
});

// A node's own `identifier` wins. A node with only a `type` falls back to the row's 'NOTE'.
test.each([
  [{ identifier: 'own-name' }, 'own-name'],
  [{ type: 'SOME_TYPE' }, 'NOTE'],
])('a section of the node %j that fails is logged as %s', async (widgetProps, name) => {
  jest.spyOn(console, 'error').mockImplementation();
  const logged = jest.spyOn(crashReporter, 'record').mockClear();
  const Failing = createContainer({ identifier: 'NOTE' }, () => {
    throw new Error('Broken');
  });
  await render(<Failing widgetProps={widgetProps} />);
  expect(JSON.stringify(logged.mock.calls)).toContain(`"${name}"`);
});
