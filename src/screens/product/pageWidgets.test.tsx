import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { createProbe } from '@testing/widgetProbe';

import { loadWidgets } from '@/widgets/lazyWidget';
import { ProductDynamicPage } from '@/widgets/runtime';
import { installWidgets } from '@/widgets/widgetTable';
import { getPageWidgets, installPageWidgets } from '@/widgets/widgetTable';

import { pageWidgets } from './pageWidgets';

beforeAll(() => {
  installPageWidgets(pageWidgets);
  return loadWidgets(getPageWidgets('PDPWidgetMap'));
});

const Card = createProbe();
installWidgets({ CARD: () => Card });

test('views find their properties in the entry or its data, and stand in the section that it describes', async () => {
  const widgets = [
    { type: 'SECTION', id: 'title' },
    { type: 'SLIDER', id: 'cards' },
  ];
  const widgetsData = {
    title: { title: 'Made for your hair' } as object,
    cards: { sectionData: { title: 'Goes well with it' }, data: { Slide: 'CARD', sliderData: [{ title: 'Comb' }] } },
  };
  await render(
    <NavigationContainer>
      <ProductDynamicPage widgets={widgets} widgetsData={widgetsData} pageWidgets={getPageWidgets('PDPWidgetMap')} />
    </NavigationContainer>,
  );
  for (const text of ['Made for your hair', 'Goes well with it', 'Comb']) expect(screen.getByText(text)).toBeVisible();
});
