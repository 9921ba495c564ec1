import { address, amount, anyRecord, color, flag, list, orElse, record, text, viewStyle } from '@/core/shape';

export const bannerAction = record({
  /** A server action's name. A press on a banner without one is only reported. */
  action: text,
  actionData: anyRecord,
});

export const bannerAnalytics = record({
  eventName: text,
  eventData: anyRecord,
  /** The shelf and the page that the banner stands on. */
  category: text,
  subcategory: text,
  source: text,
});

export const banner = record({
  id: text,
  /** Of the media the first that is there shows. */
  uri: address,
  videoUri: address,
  lottieUri: address,
  /** Picture that is shown until the video has one. */
  thumbnail: address,
  cta: record({ ...bannerAction.fields, ctaLabel: text, analytics: bannerAnalytics }),
  textColor: color,
  buttonBgColor: color,
  btnBorderColor: color,
});

export const mediaBannerWithCTA = record({
  data: orElse(list(banner), []),
  hideBullets: flag,
  /** Milliseconds that each banner stays. */
  scrollTimeOut: orElse(amount, 4000),
  /** Width by height. */
  aspectRatio: orElse(amount, 0.78),
  /** Shows a spinner where a picture is still loading. */
  isLazy: orElse(flag, false),
  /** The caller's inner container decides how wide the row is. */
  isWidgetizedShop: flag,
  /** Added to what a press is reported with. */
  optionalParams: bannerAnalytics,
  /** Laid over the carousel's own styles. */
  styles: record({
    outerContainerStyles: viewStyle,
    innerContainerStyle: viewStyle,
    bulletWrapperStyles: viewStyle,
    imageContainerStyles: viewStyle,
    imageStyle: viewStyle,
  }),
});
