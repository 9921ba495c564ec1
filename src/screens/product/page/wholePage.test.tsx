import { act, fireEvent, screen } from '@testing-library/react-native';
import { misfitsOfHostViews } from '@testing/hostViews';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { WRONG } from '@testing/spoil';
import { createStandIn } from '@testing/standIn';
import { isPlainObject, mapValues, noop, uniqBy } from 'es-toolkit';
import type { ComponentType } from 'react';

import { navigate } from '@/core/navigation/navigationRef';
import { crashReporter } from '@/platform/diagnostics/crash-reporting';
import { onAddToCartV2 } from '@/stores/cart';
import type { IWidgetNode } from '@/widgets/types';

import { MEERA } from '../../../../backend/data/people.ts';
import { pageDataOf, productPage } from '../../../../backend/data/product-page/index.ts';
import type { PageWidget } from '../../../../backend/data/product-page/pagePart.ts';
import { PRODUCTS } from '../../../../backend/data/products.ts';
import { daysOf } from '../../../../backend/habits/days.ts';
import { createShared, type Site } from '../../../../backend/site.ts';

const mockDrawn = new Set<string>();
jest.mock('@/widgets/runtime/ProductDynamicPage/EntryWidget', () => {
  const { createElement, Profiler } = jest.requireActual<typeof import('react')>('react');
  const watched = (Widget: ComponentType<object>) => (props: { node: IWidgetNode }) => {
    const { type = '' } = props.node;
    return createElement(Profiler, { id: type, onRender: () => mockDrawn.add(type) }, createElement(Widget, props));
  };
  const { mapValues } = jest.requireActual<typeof import('es-toolkit')>('es-toolkit');
  return mapValues(jest.requireActual('@/widgets/runtime/ProductDynamicPage/EntryWidget'), watched);
});

const shared = createShared();
const day = daysOf({ brand: 'ZV', shared } as Site)(MEERA);
const PAGES = PRODUCTS.ZV.map((product) =>
  productPage({ brand: 'ZV', product, origin: 'http://localhost', shared, customer: MEERA, day }),
);

/** One of each type, as the first product that has it sends it. */
const WIDGETS: PageWidget[] = uniqBy(
  PAGES.flatMap(({ pageData }) => pageData.widgets.map(({ type, id }) => ({ type, ...pageData.widgetData[id] }))),
  ({ type }) => type,
);

/** Opens the app against a back end whose product pages are those of the test. */
async function mountWithPages() {
  const standIn = createStandIn();
  const pages = new Map<string, object>();
  const app = await mountApp({
    standIn: {
      ...standIn,
      fetch: async (input, init) => {
        const data = pages.get((input instanceof Request ? input.url : String(input)).split('/v2/product/')[1] ?? '');
        return data ? Response.json({ status: true, data }) : standIn.fetch(input, init);
      },
    },
  });

  async function readToItsEnd(widgets: readonly PageWidget[], fields: object = PAGES[0]!) {
    const urlKey = `page-${pages.size}`;
    const end = { type: 'SECTION', id: 'end', title: `The end of ${urlKey}` };
    pages.set(urlKey, { ...fields, product: PAGES[0]!.product, pageData: pageDataOf([...widgets, end]) });
    await act(() => navigate('ProductPage', { urlKey }));
    await scrollTo(app, end.title);
  }
  return { ...app, readToItsEnd };
}

/** A list draws what its window reaches, so it gets one that is taller than any page. */
const scrollTo = ({ until }: MountedApp, text: string) =>
  until(async () => {
    // The pages before lie under it.
    const list = screen.container.queryAll(({ props }) => props.data?.at?.(-1)?.id === 'end').at(-1);
    await fireEvent(list!, 'layout', { nativeEvent: { layout: { width: 360, height: 100_000 } }, persist: noop });
    await fireEvent(list!, 'contentSizeChange', 360, 100_000);
    screen.getByText(text);
  });

/** `wrong` in place of each field that lies `depth` steps inside. Two items of a list are enough. */
function spoilAt(depth: number, value: unknown, wrong: unknown): unknown {
  if (depth === 0) return wrong;
  if (Array.isArray(value)) return value.slice(0, 2).map((item) => spoilAt(depth - 1, item, wrong));
  return isPlainObject(value) ? mapValues(value, (field) => spoilAt(depth - 1, field, wrong)) : value;
}

test.each([undefined, ...WRONG].map((wrong) => [wrong]))(
  'a page with %j in place of its fields can be read to its end, and no section fails',
  async (wrong) => {
    const { readToItsEnd } = await mountWithPages();
    // React remarks on the items whose spoilt ids are alike.
    const remarks = jest.spyOn(console, 'error').mockImplementation();
    const logged = jest.spyOn(crashReporter, 'record').mockClear();
    for (const depth of [1, 2, 3, 4, 5]) {
      const spoilt = WIDGETS.map(({ type, ...entry }) => ({ ...(spoilAt(depth, entry, wrong) as object), type }));
      await readToItsEnd(spoilt, spoilAt(depth, PAGES[0], wrong) as object);
      expect(misfitsOfHostViews()).toEqual([]);
    }
    remarks.mockRestore();
    expect(logged.mock.calls.filter((call) => JSON.stringify(call).includes('errorBoundaryErrorHandler'))).toEqual([]);
  },
);

test('an add to the cart draws no section again but those that show its progress', async () => {
  const { readToItsEnd, pass, standIn, until } = await mountWithPages();
  await readToItsEnd(WIDGETS);
  // Until the photos, the page inside the page and the sold-out overlay have settled.
  await pass(2000);
  // Lists follow up each drawing a moment later, some more than once.
  while (mockDrawn.size > 0) {
    mockDrawn.clear();
    await pass(500);
  }

  standIn.faults.set({ path: '/portal/cart/*', kind: 'slow', delay: 200 });
  let isAdded: unknown;
  await act(async () => void onAddToCartV2({ product: PAGES[0]!.product }).then((outcome) => (isAdded = outcome)));
  await until(() => expect(isAdded).toBeTruthy());
  expect(mockDrawn).toEqual(new Set(['GRID', 'HABIT_CARD']));
});
