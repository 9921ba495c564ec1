import { useWindowDimensions } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';

import type { IMediaItem } from '../shell/soCta';
import { Media } from './Media';

const HEIGHT_PER_WIDTH = 0.48;

export function ExpertsBanner({ banner, onBannerPress }: { banner: IMediaItem; onBannerPress: () => void }) {
  const { width } = useWindowDimensions();
  return (
    <CustomPressable
      accessibilityLabel={banner.label || 'Banner'}
      style={{ width: '100%', height: width * HEIGHT_PER_WIDTH, overflow: 'hidden' }}
      onPress={() => onBannerPress()}
    >
      <Media item={banner} resizeMode="contain" />
    </CustomPressable>
  );
}
