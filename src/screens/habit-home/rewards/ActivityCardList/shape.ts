import {
  address,
  anything,
  color,
  converted,
  filledText,
  flag,
  imageStyle,
  list,
  record,
  type Shaped,
  text,
  viewStyle,
} from '@/core/shape';
import { ctaAction } from '@/widgets/ctaAction';
import { widgetHeader, widgetLayout } from '@/widgets/frames/WidgetLayout';

/** The number 0 counts as no value. */
const fact = converted(anything, (value) => (value === 0 ? undefined : filledText(value)));

const activity = record({
  image: address,
  tag: record({ label: text, bgColor: color, labelColor: color }),
  /** It may hold simple markup, as the description may. */
  title: text,
  description: text,
  data: list(record({ id: text, key: text, value: fact })),
  cta: record({ label: text, successText: text, isEnabled: flag, firstAction: ctaAction, secondAction: ctaAction }),
  /** The first card's width holds for all slides. */
  itemStylesConfig: record({ container: viewStyle, imageStyles: imageStyle }),
});

export const activityCardList = record({ data: list(activity), header: widgetHeader, layout: widgetLayout });

export type Activity = Shaped<typeof activity>;
