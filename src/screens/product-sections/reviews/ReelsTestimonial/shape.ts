import {
  address,
  anyRecord,
  color,
  count,
  filledList,
  filledText,
  flag,
  needed,
  openRecord,
  orElse,
  provided,
  record,
  type Shaped,
  text,
} from '@/core/shape';

export const reel = record({
  id: text,
  image: address,
  videoIcon: address,
  playButton: address,
  viewsIcon: address,
  noOfViews: text,
  shareIcon: address,
  closeIcon: address,
  volumeIcon: address,
  muteIcon: address,
  /** Travels on to the video's screen. */
  videoConfig: openRecord({ video: address }),
  description: record({ text, variant: filledText, numberOfLines: count }),
  cta: record({
    text,
    variant: filledText,
    btnBgColor: color,
    btnTextColor: color,
    showCta: flag,
    actionName: orElse(text, ''),
    params: anyRecord,
  }),
});
export type IReel = Shaped<typeof reel>;

const headerLine = record({ text, variant: text });
export const reelsHeader = record({ title: headerLine, subTitle: headerLine });

export const reelsTestimonial = provided(
  record({
    list: needed(filledList(reel)),
    header: reelsHeader,
    /** Laid over every reel. */
    commonIconConfig: reel,
    isHorizontal: flag,
    shouldShow: flag,
    bgColor: color,
    havePadding: flag,
    from: text,
  }),
  ({ shouldShow }) => shouldShow !== false,
);
