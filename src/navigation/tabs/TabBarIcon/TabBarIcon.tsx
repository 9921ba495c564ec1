import type { ReactNode } from 'react';

import { HOUR_GLASS_ANIMATION } from '@/config/animations';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { AnimationPlayer } from '@/platform/animation';

interface ITabBarIconProps {
  focused: boolean;
  /** Addresses of pictures. A state without one shows the children. */
  icons?: { active?: string; inactive?: string; isLottie?: boolean };
  /** Side of the box that the picture fills. */
  iconSize: number;
  children?: ReactNode;
}

export function TabBarIcon({ focused, icons = {}, iconSize, children }: ITabBarIconProps) {
  const address = focused ? icons.active : icons.inactive;
  const box = { width: iconSize, height: iconSize };
  if (!address) return children;
  return icons.isLottie ? (
    <AnimationPlayer source={{ uri: HOUR_GLASS_ANIMATION }} autoPlay loop style={box} />
  ) : (
    <OptimizedImage source={{ uri: address }} viewWidth="SMALL" style={box} />
  );
}
