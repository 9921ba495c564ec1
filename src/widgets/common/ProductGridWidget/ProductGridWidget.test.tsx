/*
 * Runs the grid widget inside real navigation, with only the network replaced, and follows a
 * product from being shown to being added and opened. The events, the request and the current
 * route are what it checks.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { takeEvents } from '@testing/events';
import { layOut } from '@testing/layOut';

import { navigationRef } from '@/core/navigation/navigationRef';

import { type IProductGridWidgetProps, ProductGridWidget } from './ProductGridWidget';

const Stack = createNativeStackNavigator<ParamListBase>();

/**
 * The product page draws nothing and is only there to be navigated to. The container takes the
 * app's own navigation reference, which lets the test read the route that a press leads to.
 */
const show = (widgetData: IProductGridWidgetProps['widgetData']) =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Shop">{() => <ProductGridWidget widgetData={widgetData} />}</Stack.Screen>
        <Stack.Screen name="ProductPage">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

test('what is recommended and added is reported, and a card opens its product', async () => {
  // Collects the method, path and body of each request, and every one is answered with empty data.
  const asked: unknown[] = [];
  connectCore({
    async fetch(input, init) {
      const request = new Request(input, init);
      asked.push([request.method, new URL(request.url).pathname, await request.json()]);
      return Response.json({ data: {} });
    },
  });
  const data = [{ sku: 'ZV1', urlKey: 'soap', title: 'Soap' }];
  await show({ data, from: 'For you', diagnosis: 'Acne', productIds: ['soap'], isRecommendedProducts: true });
  await layOut();
  // The view is reported without any press, and its page is the name of the screen around the
  // widget.
  expect(await takeEvents()).toEqual([
    ['Recommendations Viewed', { Type: 'For you', Diagnosis: 'Acne', 'Product Ids': ['soap'], Page: 'Shop' }],
  ]);

  await fireEvent.press(screen.getByText('Add To Cart'));
  const cartItems = [{ sku: 'ZV1', qty: 1, action: 'add' }];
  // The request follows the press with a delay, hence the wait. Comparing the whole list also
  // shows that nothing else was asked until then.
  await waitFor(() => expect(asked).toEqual([['POST', '/cart/V2', { cartItems }]]));
  // Only the latest event is compared, so others may come before it.
  expect((await takeEvents()).at(-1)).toMatchObject(['Add To Cart Clicked', { 'SKU Code': 'ZV1', source: 'HomePage' }]);

  await fireEvent.press(screen.getByText('Soap'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'ProductPage', params: { urlKey: 'soap' } });
});

// The grid itself draws nothing for an empty list, so the title must not depend on it.
test('a title stands also over no product', async () => {
  await show({ header: { title: { text: 'Most loved' } }, data: [] });
  expect(screen.getByText('Most loved')).toBeVisible();
});
