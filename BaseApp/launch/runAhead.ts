import { NavigationContainer } from '@react-navigation/native';
import { QueryObserver, useQuery } from '@tanstack/react-query';
import { noop } from 'es-toolkit';
import { Image } from 'expo-image';
import { FlatList } from 'react-native';
import { Screen } from 'react-native-screens';
import { Svg } from 'react-native-svg';

import { MemoizedCustomToast } from '@/lumo/src/components/common/Toast';
import { BaseScreen } from '@/navigation/first-screen/BaseScreen';
import Header from '@/navigation/header';
import { RootStackMount } from '@/navigation/root-stack/RootStackMount';
import { BottomTabs } from '@/navigation/tabs/BottomTabs';
import { useReducedMotion } from '@/platform/motion';
import { HomeFeed } from '@/screens/home/HomeFeed';
import { homePageAhead } from '@/screens/home/homePage';
import { WidgetTree } from '@/widgets/runtime';

import { App } from '../root';
import { GestureRoot } from '../root/GestureRoot';
import { RootNavigation } from '../root/RootNavigation';

/**
 * A module runs when it is first mentioned. The large ones that the first screen needs do so while the launch waits for
 * link and network, not when the customer waits for nothing else.
 */
export function runAhead(): void {
  const libraries = [useReducedMotion, FlatList, GestureRoot, Screen, Svg, Image, useQuery, QueryObserver];
  const root = [App, NavigationContainer, RootNavigation, RootStackMount, MemoizedCustomToast];
  const screens = [BaseScreen, BottomTabs, Header, HomeFeed, homePageAhead, WidgetTree];
  [libraries, root, screens].forEach(noop);
}
