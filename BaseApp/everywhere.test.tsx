import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { PageEntry } from '@testing/pageEntry';
import { QueryProvider } from '@testing/queryClient';
import { faultsWhenSpoilt } from '@testing/spoil';
import type { ComponentType, ReactElement, ReactNode } from 'react';

import { loadWidgets } from '@/widgets/lazyWidget';
import { WidgetTree } from '@/widgets/runtime';
import { getMappedWidget } from '@/widgets/widgetTable';

import { everywhere } from '../backend/data/everywhere.ts';
import { installCatalogue } from './catalogue';

const wrapper = ({ children }: { children?: ReactNode }) => (
  <QueryProvider>
    <NavigationContainer>{children}</NavigationContainer>
  </QueryProvider>
);

async function viewOf(type: string) {
  installCatalogue();
  await loadWidgets([{ type }]);
  return getMappedWidget({ type })!;
}

describe.each(Object.entries(everywhere('http://localhost')))('%s', (type, sample) => {
  test('shows whatever a page sends', async () => {
    const Widget = (await viewOf(type)) as ComponentType<object>;
    expect(await faultsWhenSpoilt(<Widget {...sample} />, { wrapper })).toEqual([]);
  });

  test('shows the same in a widget tree and on a page that keeps the data apart', async () => {
    const view = await viewOf(type);
    const textsOn = async (page: ReactElement) => {
      await render(page, { wrapper });
      return screen.getAllByText(/./).map((text) => text.props.children);
    };
    const inTree = await textsOn(<WidgetTree pageData={[{ type, data: { props: { ...sample } } }]} />);
    expect(await textsOn(<PageEntry view={view} data={sample} />)).toEqual(inTree);
  });
});
