import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useTheme } from '@/lumo/src/theme';

import type { IHeaderIconProps } from './figures';
import { IconBadge } from './IconBadge';
import { readIconConfig } from './iconConfig';

/** An icon whose picture the back end brings. */
export function CommonHeaderIcon({ count = 0, config, digitalWalletPoints = '' }: IHeaderIconProps) {
  const { BREAKPOINT, DLS } = useTheme();
  const { nativeID, iconUrl, isWalletPointShown, badgeBGColor, badgeTextColor, testID } = readIconConfig(config);
  if (!iconUrl) return null;

  const [two, three, four] = [DLS.STATIC_SIZE[2], DLS.STATIC_SIZE[3], DLS.STATIC_SIZE[4]];
  const isBarLow = BREAKPOINT.tMedium;
  const size = isBarLow ? three : four;
  const badge = {
    color: badgeBGColor,
    textColor: badgeTextColor,
    place: isBarLow
      ? { top: -4, right: -15, minWidth: three, minHeight: two }
      : { top: -9, right: -11, minWidth: four, minHeight: three },
  };
  return (
    <View accessible testID={testID}>
      <OptimizedImage
        source={{ uri: iconUrl }}
        viewWidth="SMALL"
        resizeMode="contain"
        style={{ width: size, height: size }}
      />
      {isWalletPointShown && !!digitalWalletPoints && <IconBadge {...badge} text={digitalWalletPoints} />}
      {nativeID.includes('cart') && count > 0 && <IconBadge {...badge} text={String(count)} testID="cartCount" />}
    </View>
  );
}
