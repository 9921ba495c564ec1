import { address, anything, color, filledText, flag, number, record, type Shape, text } from '@/core/shape';

const visibility = record({ isVisible: flag });

/** Only a switch that isn't sent at all counts as on. */
const customerSwitch: Shape<{ isVisible?: boolean }> = (input) =>
  input === undefined ? { isVisible: true } : visibility(input);

export const docConsultCard = record({
  image: address,
  title: filledText,
  highlightedTitle: filledText,
  highLightedText: text,
  text,
  cta: record({ label: filledText, action: anything }),
  config: record({
    isVisible: flag,
    newUser: customerSwitch,
    repeatUser: customerSwitch,
    nativeID: text,
    backgroundColor: color,
    /** Steps of the size scale. */
    marginTop: number,
    marginBottom: number,
  }),
});
