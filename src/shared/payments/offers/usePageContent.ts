/*
 * Turns a payment page's raw banner data into items that carry their own callbacks, and holds the
 * state of the details sheet. An item reports its index through `setBannerActiveIndex`, and the
 * sheet's content is looked up from that index on render.
 */
import { useState } from 'react';

import { type analytics as hub, EVENT_MAP } from '@/utils/analytics';

import { type IOfferBanner, offerBanners } from './bannerRecords';

export interface IOfferBannerItem extends IOfferBanner {
  /** Counted from 1. */
  setBannerActiveIndex: (index: number) => void;
  onToggle: () => void;
  onBannerClick: (banner: IOfferBanner) => void;
}

interface IPage {
  /** As the payment page's record has them. */
  payOnlineBannerData?: unknown;
  analytics: Pick<typeof hub, 'trigger'>;
  source?: string;
  paymentType?: string;
  amount?: number | string;
}

/** The offer banners of a payment page, and the sheet that tells more of one. */
export function usePageContent({ payOnlineBannerData, analytics, source, paymentType = 'ORDER', amount }: IPage) {
  const [isBottomSheetOpen, setIsBottomSheetOpen] = useState(false);
  // Zero stands for no banner yet: the lookup below then reads `banners[-1]`, which is undefined,
  // so the sheet has no data.
  const [activeIndex, setBannerActiveIndex] = useState(0);
  const banners = offerBanners(payOnlineBannerData) ?? [];

  const onToggle = () => setIsBottomSheetOpen(!isBottomSheetOpen);
  // `htmlText` is reported just for a banner without `text`.
  const onBannerClick = ({ id = '', text, htmlText = '' }: IOfferBanner) =>
    analytics.trigger(EVENT_MAP.PAYMENT_BANNER_CLICK, {
      source,
      Amount: amount,
      'banner rank': id,
      'banner text': text ?? htmlText,
      'Payment Type': paymentType,
    });

  const memoizedPayOnlineBannerData = banners.map((banner): IOfferBannerItem => ({
    ...banner,
    setBannerActiveIndex,
    onToggle,
    onBannerClick,
  }));
  // Index 2 reads `banners[1]`.
  const bottomSheetData = banners[activeIndex - 1]?.bottomSheetData;
  return { state: { bottomSheetData, memoizedPayOnlineBannerData, isBottomSheetOpen }, actions: { onToggle } };
}
