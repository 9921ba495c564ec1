/*
 * Builds a nested stack from a list of screen settings and takes each screen's component from the
 * route table. Whenever one of its screens gains focus, it also shows or hides the header of the
 * navigator around it.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { IScreenConfig } from '@/config/appConfig';
import { SCREENS } from '@/core/navigation/screenNames';
import { ScreenHeader } from '@/navigation/root-stack/ScreenHeader';
import { innerStackRouter } from '@/navigation/root-stack/stackRouter';
import { getMappedScreen, type IScreenProps } from '@/navigation/routeTable';

const Stack = createNativeStackNavigator<ParamListBase>();

/**
 * Hides the bar of this inner stack only; the outer bar follows the focus listener.
 */
const NO_HEADER = { headerShown: false };

/**
 * Habit home has to stay enabled here, since the navigator names it as its first route.
 */
const navigationScreens = (): readonly IScreenConfig[] => [
  { name: SCREENS.HABIT_HOME, isEnable: true, otherOptions: NO_HEADER },
  { name: SCREENS.HABIT_SUMMARY_PAGE, isEnable: true, otherOptions: NO_HEADER },
  {
    name: SCREENS.HABIT_VIEW_LOGS,
    isEnable: true,
    otherOptions: NO_HEADER,
    header: { title: 'User Logs', haveBackIcon: true },
  },
  { name: SCREENS.WEEKLY_PROGRESS, isEnable: true, otherOptions: NO_HEADER },
];

/** They have a top bar of their own, or none. */
const WITHOUT_STACK_BAR: readonly string[] = [
  SCREENS.HABIT_SUMMARY_PAGE,
  SCREENS.HABIT_VIEW_LOGS,
  SCREENS.WEEKLY_PROGRESS,
];

/** The habit screens in a stack of their own, which opens on the habit home. */
export function HabitNavigationStack({ navigation }: IScreenProps) {
  return (
    <Stack.Navigator
      initialRouteName={SCREENS.HABIT_HOME}
      UNSTABLE_router={innerStackRouter}
      screenListeners={({ route }) => ({
        // This `navigation` is the prop of the outer screen, so the outer bar changes: shown on
        // habit home, hidden on the logs.
        focus: () => navigation.setOptions({ headerShown: !WITHOUT_STACK_BAR.includes(route.name) }),
      })}
    >
      {navigationScreens().map(({ name, header, otherOptions, isEnable = true }) => {
        // A name that the route table doesn't know is left out, as is a disabled one.
        const getComponent = getMappedScreen(name)?.getComponent;
        if (!getComponent || !isEnable) return null;
        const options = { ...otherOptions, header: () => <ScreenHeader settings={header} /> };
        return <Stack.Screen key={name} name={name} getComponent={getComponent} options={options} />;
      })}
    </Stack.Navigator>
  );
}
