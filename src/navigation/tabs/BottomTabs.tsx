/*
 * Draws the bottom tab navigator from the app configuration. `readBottomTabs` turns the
 * configuration into tabs that have a screen, and each becomes a `Tabs.Screen` with its own
 * header, icon and, where `checkLogin` is set, a press listener that goes through the login
 * instead of switching tabs. The first tab's name is also written to `useCurrentScreen`.
 */
import {
  type BottomTabBarButtonProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { omit } from 'es-toolkit';
import { useEffect } from 'react';
import { View } from 'react-native';

import { useAppConfig } from '@/config/appConfig';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { useAuthNav } from '../hooks';
import { useCurrentScreen } from '../state';
import { BottomTabProcessor } from './BottomTabProcessor';
import { generateStyles } from './BottomTabs.styles';
import { readBottomTabs } from './readBottomTabs';
import { TabBarIcon, useIconBox } from './TabBarIcon';
import { TabHeader } from './TabHeader';

const Tabs = createBottomTabNavigator<ParamListBase>();

/**
 * Runs for a tab behind the login too: the navigator's listeners are called beside the tab's own,
 * and preventing the default stops the switch, not this.
 */
function acknowledgePress({ target }: { target?: string }): void {
  handleFeedback({ type: FEEDBACK_STYLES.TAP });
  analytics.trigger(EVENT_MAP.BOTTOM_NAV_CLICKED, { bottomTab: target });
}

/** The app's main pages. The back end decides which there are. */
export function BottomTabs() {
  const { initialRoute, iconSize, tabs } = readBottomTabs(useAppConfig()?.bottomTabs);
  const barOptions = useBarOptions(tabs.length);
  // `TabBarIcon` gets its side from the same hook, so the room that the bar keeps and the picture
  // agree: an `iconSize` of 20 gives 28 in a narrow window and 20 from the `tMedium` breakpoint
  // on.
  const iconBox = useIconBox(iconSize);
  // As a screen of the root stack, so that the login and what lies behind it open above the tabs.
  const [navigateWithLogin] = useAuthNav();

  const setBottomTabInitialRoute = useCurrentScreen((state) => state.setBottomTabInitialRoute);
  // In an effect, because a store that other components read must not be written during a render.
  // It runs again when a new configuration changes the first tab.
  useEffect(() => setBottomTabInitialRoute(initialRoute), [initialRoute, setBottomTabInitialRoute]);

  // Stands below all hooks, whose number must not change between renders. The navigator throws
  // when it has no screen at all.
  if (tabs.length === 0) return null;
  return (
    <Tabs.Navigator
      initialRouteName={initialRoute}
      backBehavior="history"
      // The root of the screens keeps clear of the phone's own bars.
      safeAreaInsets={{ bottom: 0 }}
      screenListeners={{ tabPress: acknowledgePress }}
      screenLayout={({ children }) => <BottomTabProcessor>{children}</BottomTabProcessor>}
      screenOptions={{ ...barOptions, tabBarIconSize: iconBox }}
    >
      {tabs.map(({ name, getComponent, initialParams = {}, checkLogin, ...tab }) => {
        // The navigator checks after its listeners whether the press was prevented, so this has to
        // happen at once, not after some waiting.
        const openBehindLogin = (press: { preventDefault: () => void }) => {
          press.preventDefault();
          navigateWithLogin({ name, initialParams });
        };
        // The built-in figure is handed over as a child and shows just for a state without a
        // picture: with `icons` of { active } alone, the focused tab shows the picture and the
        // unfocused one `tab.Icon`.
        const drawIcon: BottomTabNavigationOptions['tabBarIcon'] = ({ focused, color }) => (
          <View accessible testID={textOf(tab.nativeID)} nativeID={textOf(tab.nativeID)}>
            <TabBarIcon focused={focused} icons={tab.icons ?? {}} iconSize={iconSize}>
              {tab.Icon && <tab.Icon focused={focused} color={color} />}
            </TabBarIcon>
          </View>
        );
        return (
          <Tabs.Screen
            key={name}
            name={name}
            getComponent={getComponent}
            initialParams={initialParams}
            listeners={checkLogin ? { tabPress: openBehindLogin } : undefined}
            options={{
              ...(tab.label && { tabBarLabel: textOf(tab.label) }),
              ...tab.otherOptions,
              // From here on the keys win over the same ones in `otherOptions`, as they are spread
              // earlier. The item style of a hidden tab replaces the shared one from
              // `useBarOptions` as a whole.
              header: () => <TabHeader header={tab.header} isSearchVisible={tab.isSearchVisible} />,
              tabBarLabelPosition: 'below-icon',
              ...(tab.hideIcon && { tabBarItemStyle: { display: 'none' } }),
              tabBarIcon: drawIcon,
            }}
          />
        );
      })}
    </Tabs.Navigator>
  );
}

function useBarOptions(tabCount: number): BottomTabNavigationOptions {
  const { BACKGROUND, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const styles = useThemedStyleSheet(generateStyles);
  return {
    // A lone tab fills the screen.
    tabBarStyle: tabCount > 1 ? styles.bar : styles.noBar,
    tabBarAllowFontScaling: false,
    tabBarItemStyle: styles.item,
    tabBarLabelStyle: styles.label,
    tabBarActiveTintColor: PRIMARY[500],
    tabBarInactiveTintColor: TEXT.SECONDARY_TEXT,
    tabBarActiveBackgroundColor: BACKGROUND[200],
    tabBarInactiveBackgroundColor: BACKGROUND[200],
    // A browser would follow the address of a tab, which leads to no page of its own.
    tabBarButton: ({ style, ...props }: BottomTabBarButtonProps) => (
      <CustomPressable {...omit(props, ['href'])} style={[style, styles.button]} />
    ),
  };
}
