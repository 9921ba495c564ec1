import {
  type IMiniInfoBannerItem,
  MiniInfoBannerBackground,
  MiniInfoBannerItem,
} from '@/shared/appointments/MiniInfoBanner';

/** A banner of one line. */
export function MiniInfoBanner(line: IMiniInfoBannerItem) {
  return (
    <MiniInfoBannerBackground>
      <MiniInfoBannerItem {...line} />
    </MiniInfoBannerBackground>
  );
}
