import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import {
  type IMiniInfoBannerItem,
  MiniInfoBannerBackground,
  MiniInfoBannerItem,
} from '@/shared/appointments/MiniInfoBanner';

interface IConsultInfoBannerProps {
  data?: readonly IMiniInfoBannerItem[];
  /** The highlighted line under them. */
  item?: IMiniInfoBannerItem;
}

/** What is good to know before a consultation. */
export function ConsultInfoBanner({ data = [], item }: IConsultInfoBannerProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  if (data.length === 0 && !item) return null;
  return (
    <MiniInfoBannerBackground backgroundColor={convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.05)} paddingBottom={0}>
      <View style={{ marginBottom: SIZE[2] }}>
        {data.map((line, place) => (
          <MiniInfoBannerItem key={`key_${place}`} {...line} />
        ))}
      </View>
      {item && (
        <MiniInfoBannerBackground widthInPercent={100} backgroundColor={COLOR.SUCCESS[500]}>
          <MiniInfoBannerItem {...item} />
        </MiniInfoBannerBackground>
      )}
    </MiniInfoBannerBackground>
  );
}
