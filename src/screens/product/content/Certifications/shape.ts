/*
 * Describes one certificate and the widget that lists them.
 */
import {
  address,
  color,
  filledList,
  filledText,
  flag,
  needed,
  number,
  orElse,
  provided,
  record,
  text,
} from '@/core/shape';
import { widgetHeader } from '@/widgets/frames/WidgetLayout';

export const certificate = record({
  id: filledText,
  image: address,
  text,
  color: record({ backgroundColor: color, imageBackgroundColor: color, textColor: color }),
});

/**
 * The test runs on the finished record, where a missing shouldShow has already become true; only
 * false turns the widget away.
 */
export const certifications = provided(
  record({
    shouldShow: orElse(flag, true),
    list: needed(filledList(certificate)),
    layout: record({ marginTop: number, marginBottom: number }),
    header: widgetHeader,
  }),
  ({ shouldShow }) => shouldShow,
);
