import { appAction } from '@/core/actions';
import {
  address,
  amount,
  color,
  converted,
  either,
  filledList,
  filledText,
  list,
  needed,
  orElse,
  pixels,
  record,
  type Shaped,
  text,
} from '@/core/shape';

const percentage = converted(text, (value) =>
  value.endsWith('%') && amount(value.slice(0, -1)) ? (value as `${number}%`) : undefined,
);

export const nudge = record({
  /** Heights at which the sheet rests. It opens at the first. */
  snapPoints: orElse(filledList(either(converted(pixels, amount), percentage)), ['65%']),
  /** Behind the handle. */
  backgroundColor: orElse(color, '#00000050'),
  backgroundImage: address,
  title: text,
  logo: address,
  header: text,
  iconToShow: address,
  /** May hold simple markup. */
  subtitle: text,
  bodyTexts: orElse(list(text), []),
  cta: record({ label: needed(filledText), actions: list(appAction) }),
});

export type BottomSheetNudgeData = Shaped<typeof nudge>;
