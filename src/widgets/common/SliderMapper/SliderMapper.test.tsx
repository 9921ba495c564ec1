/*
 * Renders sliders through the page runtime with a probe card registered as TIP, and checks what
 * reaches that card and when it draws. The shared cases run for SLIDER and CAROUSEL alike; the
 * rest deal with SliderMapper alone. The record of draws is shared by the tests, and takeDrawn
 * both returns and empties it, so the order of its calls matters.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PageEntry } from '@testing/pageEntry';
import { createProbe, propsOf, takeDrawn, widget } from '@testing/widgetProbe';

import SliderMapper, { type ISliderMapperProps } from '.';
import { createWidgetTree, WidgetTreeUsingMap } from '../../runtime';
import type { IWidgetNode, PageContext } from '../../types';
import { installWidgets } from '../../widgetTable';
import CarouselMapperWithBullets from '../CarouselMapperWithBullets';

/** A card of some feature, which no slider has heard of. */
const Tip = createProbe({ actions: ['onTipLiked'], context: ['hairType'] });
installWidgets({ TIP: () => Tip, SLIDER: () => SliderMapper, CAROUSEL: () => CarouselMapperWithBullets });

const actions = { onTipLiked: jest.fn(), onSlideChange: jest.fn() };
/**
 * The null and the empty record are there to be left out: of these four entries two cards are
 * expected, Oil and Wash.
 */
const tips = (type: string) => [
  widget(type, '', { Slide: 'TIP', data: [null, {}, { title: 'Oil' }, { title: 'Wash' }] }),
];
const page = (nodes: IWidgetNode[], context: PageContext = {}) => (
  <NavigationContainer>
    <WidgetTreeUsingMap pageData={nodes} additionalActions={actions} context={context} />
  </NavigationContainer>
);

beforeEach(() => {
  jest.clearAllMocks();
  takeDrawn();
});

describe.each(['SLIDER', 'CAROUSEL'])('the slides of a %s', (type) => {
  test('take of the page what their view declares, and draw again only for that; empty ones are left out', async () => {
    // Built once and used for each draw, so the list keeps its identity and the context is the one
    // thing that differs.
    const nodes = tips(type);
    const { rerender } = await render(page(nodes, { hairType: 'dry', name: 'Meera' }));
    // The exact match also proves absence: `name` and `onSlideChange` are on offer from the page,
    // but TIP declares neither.
    expect(propsOf('Oil')).toEqual({
      title: 'Oil',
      actions: { onTipLiked: expect.any(Function) },
      dynamicState: { index: 0, hairType: 'dry' },
    });
    expect(takeDrawn()).toEqual(['Oil', 'Wash']);

    // Here `name` alone changes, which TIP doesn't declare, so no card may draw.
    await rerender(page(nodes, { hairType: 'dry', name: 'Asha' }));
    expect(takeDrawn()).toEqual([]);
    await rerender(page(nodes, { hairType: 'oily', name: 'Asha' }));
    expect(propsOf('Wash')?.dynamicState).toMatchObject({ hairType: 'oily' });
  });

  test('get it in a tree that is built once, too', async () => {
    const Tree = createWidgetTree(tips(type), actions, { hairType: 'dry' });
    await render(<Tree />);
    expect(propsOf('Oil')).toMatchObject({
      actions: { onTipLiked: expect.any(Function) },
      dynamicState: { hairType: 'dry' },
    });
  });
});

test('a page that keeps the data apart names the list otherwise', async () => {
  await render(<PageEntry view={SliderMapper} data={{ Slide: 'TIP', sliderData: [{ title: 'Oil' }] }} />);
  expect(screen.getByText('Oil')).toBeVisible();
});

test('one slide shows at a time, also in a wide window, and the page hears of the next', async () => {
  const data = ['Oil', 'Wash', 'Comb'].map((title) => ({ title }));
  await render(page([widget('SLIDER', '', { Slide: 'TIP', data })]));
  const [list] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  // An offset of 700 has to come out as index 1, the second of the three slides.
  await fireEvent.scroll(list!, {
    nativeEvent: { contentOffset: { x: 700 }, contentSize: {}, layoutMeasurement: {} },
  });
  expect(actions.onSlideChange).toHaveBeenCalledWith(expect.objectContaining({ currentIndex: 1 }));
});

test.each<[string, ISliderMapperProps]>([
  ['an unknown type', { Slide: 'NOBODY', data: [{ title: 'Oil' }] }],
  ['no list', { Slide: 'TIP', data: 'Oil' as never }],
  ['empty slides', { Slide: 'TESTIMONIAL', data: [{}] }],
])('%s leaves no gap', async (_, props) => {
  // NOBODY has no view, the string yields no records, and the empty slide is filtered out before
  // TESTIMONIAL is considered, so each case ends in null.
  await render(<SliderMapper {...props} />);
  expect(screen.toJSON()).toBeNull();
});
