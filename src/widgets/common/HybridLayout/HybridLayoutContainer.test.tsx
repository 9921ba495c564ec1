/*
 * Renders the layout in a real navigation container with the app's own actions installed, and
 * checks where a press on a tile leads and whether it is reported. The last test checks that the
 * heading does not depend on the items: they may be missing, empty or no list at all.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { propertiesOf } from '@testing/events';

import { actions } from '@/actions';
import { installActions } from '@/actions/actionTable';
import { navigationRef } from '@/core/navigation/navigationRef';

import { HybridLayoutWrapper } from '.';

const Stack = createNativeStackNavigator<ParamListBase>();
installActions(actions);

const actionData = { path: 'Cart' };
const analyticsData = { eventName: 'Tile Clicked' };

// Going to a page and reporting are independent: `analyticsData` alone reports and stays on
// 'Root', while `actionData` without an `action` does neither.
test.each([
  [{ action: 'APP_NAV', actionData, analyticsData }, 'Cart', 1],
  [{ analyticsData }, 'Root', 1],
  [{ actionData }, 'Root', 0],
])('a press on %j ends on %s, and reports %d event', async (fields, route, reports) => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Root">
          {() => <HybridLayoutWrapper widgetData={{ data: { items: [{ title: 'Tile', ...fields }] } }} />}
        </Stack.Screen>
        <Stack.Screen name="Cart">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByText('Tile'));
  // Where the press stays on 'Root' this holds from the start and waits for nothing, so the count
  // of events is what tells those two cases apart.
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route));
  expect(await propertiesOf('Tile Clicked')).toHaveLength(reports);
});

test.each([[undefined], [{ items: [] }], [{ items: 'none' as never }]])(
  'the heading stands over %j, too',
  async (data) => {
    await render(<HybridLayoutWrapper widgetData={{ header: { title: { text: 'Community' } }, data }} />);
    expect(screen.getByText('Community')).toBeOnTheScreen();
  },
);
