import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import { useAppActions } from '@/actions';

import BaseWidgetComponent from './BaseWidgetComponent';
import WidgetLayout from './WidgetLayout';

jest.mock('@/actions');
const handleAppActions = jest.fn();
jest.mocked(useAppActions).mockReturnValue({ handleAppActions } as never);

const styleOfRoot = () => StyleSheet.flatten(screen.root?.props.style);

test.each([
  [undefined, { marginTop: 16, marginBottom: 0 }],
  [
    { top: -12, bottom: 4 },
    { marginTop: 12, marginBottom: 4 },
  ],
  [{ top: 'wide' as never }, { marginTop: 16, marginBottom: 0 }],
])('a widget with the margin %j', async (margin, style) => {
  await render(<WidgetLayout margin={margin} />);
  expect(styleOfRoot()).toMatchObject(style);
});

test('a header without texts leaves no gap', async () => {
  await render(<WidgetLayout.Header title={{ text: '' }} subtitle={null} />);
  expect(screen.root).toBeUndefined();
});

test.each([
  [undefined, { paddingHorizontal: 16, paddingTop: 0 }],
  [
    { type: 'FLUID', verticalSpacing: { top: 'GENEROUS', bottom: 'HUGE' } },
    { paddingHorizontal: 0, paddingTop: 24, paddingBottom: 0 },
  ],
])('a frame laid out as %j', async (layout, style) => {
  await render(<BaseWidgetComponent layout={layout as never} />);
  expect(styleOfRoot()).toMatchObject(style);
});

test('a footer runs its actions, and without any it can’t be pressed', async () => {
  const actions = [{ action: 'APP_NAV', actionData: { path: 'Cart' } }];
  const { rerender } = await render(<BaseWidgetComponent.Footer footer={{ title: 'To the cart', actions }} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(handleAppActions).toHaveBeenCalledWith(actions);

  await rerender(<BaseWidgetComponent.Footer footer={{ title: 'To the cart', actions: [] }} />);
  expect(screen.getByText('To the cart')).toBeVisible();
  expect(screen.queryByRole('button')).toBeNull();
});

test('a frame whose content failed shows the next content', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const Price = ({ amount }: { amount: unknown }) => <Text>{(amount as number).toFixed(2)}</Text>;
  const framed = (amount: unknown) => (
    <BaseWidgetComponent widgetId="price">
      <Price amount={amount} />
    </BaseWidgetComponent>
  );
  const { rerender } = await render(framed(null));
  await rerender(framed(5));
  expect(screen.getByText('5.00')).toBeVisible();
});
