import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { isPlainObject } from 'es-toolkit';

import { type IScreenConfig, useAppConfig, useAppConfigStore } from '@/config/appConfig';
import { SCREENS } from '@/core/navigation/screenNames';

import { getMappedScreen, navigationScreens } from '../routeTable';
import { readBottomTabs } from '../tabs/readBottomTabs';
import { getNavigationScreens } from './getNavigationScreens';
import { idOf } from './pageIds';
import { ScreenHeader } from './ScreenHeader';
import { rootStackRouter } from './stackRouter';

const Stack = createNativeStackNavigator<ParamListBase>();

const router = rootStackRouter(() => readBottomTabs(useAppConfigStore.getState().appConfig?.bottomTabs).tabs);

/** Without these there is no app, whatever the back end says. */
const INDISPENSABLE: readonly string[] = [SCREENS.BASE_SCREEN, SCREENS.ROOT];

const isEnabled = ({ name, isEnable = true }: IScreenConfig) => Boolean(isEnable) || INDISPENSABLE.includes(name);

/** The app's screens, each under the shared top bar. */
export function RootStackMount() {
  const serverScreens = useAppConfig()?.screens;
  const screens = getNavigationScreens(navigationScreens(), serverScreens).filter(isEnabled);
  return (
    <Stack.Navigator initialRouteName={SCREENS.BASE_SCREEN} UNSTABLE_router={router}>
      {screens.map(({ name, header, otherOptions }) => {
        const route = getMappedScreen(name);
        if (!route) return null;
        const options = {
          ...(isPlainObject(otherOptions) && otherOptions),
          header: () => <ScreenHeader settings={header} />,
        };
        return (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={route.getComponent}
            getId={idOf(route)}
            options={options}
          />
        );
      })}
    </Stack.Navigator>
  );
}
