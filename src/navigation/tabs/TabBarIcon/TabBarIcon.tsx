import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { HOUR_GLASS_ANIMATION } from '@/config/animations';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useTheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';
import { useAfterFirstFrame } from '@/utils/useAfterFirstFrame';

interface ITabBarIconProps {
  focused: boolean;
  /** Addresses of pictures. A state without one shows the children. */
  icons?: { active?: string; inactive?: string; isLottie?: boolean };
  iconSize?: number;
  children?: ReactNode;
}

/** Side of the box that a tab's picture fills. */
export const useIconBox = (iconSize = 24): number => (useTheme().BREAKPOINT.tMedium ? iconSize : 1.4 * iconSize);

export function TabBarIcon({ focused, icons = {}, iconSize, children }: ITabBarIconProps) {
  const address = focused ? icons.active : icons.inactive;
  const side = useIconBox(iconSize);
  const box = { width: side, height: side };
  // The bar holds two pictures for each tab, and the first page's answer would queue behind them all.
  const [isBarDrawn, setIsBarDrawn] = useState(false);
  useAfterFirstFrame(() => setIsBarDrawn(true));

  if (!address) return children;
  if (!isBarDrawn) return <View style={box} />;
  return icons.isLottie ? (
    <AnimationPlayer source={{ uri: HOUR_GLASS_ANIMATION }} autoPlay loop style={box} />
  ) : (
    <OptimizedImage source={{ uri: address }} viewWidth="SMALL" style={box} />
  );
}
