/*
 * Describes the data of an options list and of each option in it, with the fallbacks that the list
 * relies on.
 */
import { appAction } from '@/core/actions';
import {
  address,
  anything,
  converted,
  count,
  filledText,
  flag,
  imageStyle,
  list,
  orElse,
  record,
  type Shaped,
  text,
  textStyle,
} from '@/core/shape';

const option = record({
  title: filledText,
  subTitle: filledText,
  image: address,
  textStyles: textStyle,
  imageStyles: imageStyle,
  /** What it adds to the page's input. */
  dataToPass: anything,
  actions: orElse(list(appAction), []),
});
export type IOption = Shaped<typeof option>;

/**
 * Zero columns become undefined and so fall back to 1, because the list divides 100 by this number
 * and cuts its rows to this length.
 */
export const optionsList = record({
  items: orElse(list(option), []),
  multiSelect: orElse(flag, false),
  variant: text,
  itemsPerRow: orElse(
    converted(count, (columns) => columns || undefined),
    1,
  ),
  showSelectionBox: orElse(flag, true),
});
