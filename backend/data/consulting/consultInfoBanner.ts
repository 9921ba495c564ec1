import type { Sent } from '@/core/shape';
import type { miniInfoBannerItem } from '@/shared/appointments/MiniInfoBanner';

/** Stands under the slots. */
export function consultInfoBanner(origin: string) {
  const line = (icon: string, label: string, labelColor: string, marginTop = 0) =>
    ({
      displayImage: true,
      image: `${origin}/images/icons/${icon}.svg`,
      label,
      config: { styleContainer: { marginTop }, styleImage: { imageMarginLeft: 16 }, styleLabel: { labelColor } },
    }) satisfies Sent<typeof miniInfoBannerItem>;
  return {
    data: [
      line('call', 'The doctor calls you on your number', '#333333'),
      line('prescription', 'You get a prescription if you need one', '#333333', 10),
    ],
    infoItem: line('arrived-line', 'The consultation is free', '#FFFFFF'),
  };
}
