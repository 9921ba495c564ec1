import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { SCREENS } from '@/core/navigation/screenNames';

import { installedRoutes } from '../routeTable';

const Stack = createNativeStackNavigator<ParamListBase>();

export function RootStackMount() {
  return (
    <Stack.Navigator initialRouteName={SCREENS.BASE_SCREEN}>
      {installedRoutes()
        .filter(({ place }) => place !== 'tab')
        .map(({ name, getComponent, otherOptions }) => (
          <Stack.Screen key={name} name={name} getComponent={getComponent} options={otherOptions} />
        ))}
    </Stack.Navigator>
  );
}
