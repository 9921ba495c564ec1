import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';

import { useAppConfig } from '@/config/appConfig';

import { installedRoutes } from '../routeTable';

const Tabs = createBottomTabNavigator<ParamListBase>();

/** The back end decides which tabs there are. */
export function BottomTabs() {
  const { tabs = [], initialRoute = 'Home' } = useAppConfig()?.bottomTabs ?? {};
  const screens = tabs.flatMap((tab) => {
    const route = installedRoutes().find(({ name, place }) => name === tab.name && place && place !== 'stack');
    return tab.isEnable && route ? [{ ...tab, getComponent: route.getComponent }] : [];
  });
  if (screens.length === 0) return null;
  return (
    <Tabs.Navigator initialRouteName={initialRoute}>
      {screens.map(({ name, label, getComponent }) => (
        <Tabs.Screen key={name} name={name} getComponent={getComponent as never} options={{ tabBarLabel: label }} />
      ))}
    </Tabs.Navigator>
  );
}
