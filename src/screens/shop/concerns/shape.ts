/*
 * Describes the data behind the concern selector and derives its TypeScript types from the same
 * shapes, so a field changed here changes in both. Options nest in concerns, and concerns in the
 * selector.
 */
import {
  address,
  color,
  filledList,
  filledText,
  flag,
  list,
  needed,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

const option = record({ id: needed(filledText), label: orElse(text, ''), image: address });
export type IOption = Shaped<typeof option>;

const pill = record({ id: orElse(text, ''), concern: orElse(text, '') });

/**
 * The `id` has to follow the spread, as it replaces the pill's more lenient one. The two option
 * lists fall back to empty ones, so `levelsOf` can read their length without a check.
 */
const concern = record({
  ...pill.fields,
  id: needed(filledText),
  subconcern: orElse(list(option), []),
  subconcernLabel: filledText,
  isSubconcernSingleSelect: flag,
  showSubconcernImageUI: flag,
  subconcernTwo: orElse(list(option), []),
  subconcernTwoLabel: filledText,
  isSubconcernTwoSingleSelect: flag,
  showSubconcernTwoImageUI: flag,
});
export type IConcern = Shaped<typeof concern>;

const titled = record({ title: text });

export const concernSelector = record({
  filters: needed(filledList(concern)),
  /** Pills in front of the concerns, which stand for none. */
  defaultConcernTab: orElse(list(pill), []),
  concern: titled,
  /** For concerns that don't name their levels. */
  subconcern: titled,
  subconcernTwo: titled,
  themeConfig: record({
    selectedBgColor: color,
    selectedTextColor: color,
    unselectedBgColor: color,
    unselectedTextColor: color,
  }),
  buttons: record({ clearButtonLabel: filledText, applyButtonLabel: filledText }),
});
export type IConcernSelector = Shaped<typeof concernSelector>;
