import { address, color, filledText, flag, list, number, orElse, record, text } from '@/core/shape';
import { widgetHeader } from '@/widgets/frames/WidgetLayout';

export const certificate = record({
  id: filledText,
  image: address,
  text,
  color: record({ backgroundColor: color, imageBackgroundColor: color, textColor: color }),
});

export const certifications = record({
  shouldShow: orElse(flag, true),
  list: orElse(list(certificate), []),
  layout: record({ marginTop: number, marginBottom: number }),
  header: widgetHeader,
});
