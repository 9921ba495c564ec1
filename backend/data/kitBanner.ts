import type { Sent } from '@/core/shape';
import type { banner } from '@/shared/home/MediaBannerWithCTA/shape';

/** Leads to the page where a kit is put together. */
export const kitBanner = (origin: string, source: string) =>
  ({
    id: 'own-kit',
    uri: `${origin}/images/banners/own-kit.svg`,
    cta: { ctaLabel: 'Build your own kit', action: 'APP_NAV', actionData: { path: 'BuildYourOwnKit', source } },
  }) satisfies Sent<typeof banner>;
