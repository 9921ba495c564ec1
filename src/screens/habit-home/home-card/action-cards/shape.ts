/*
 * Describes the action cards and the settings for showing them. Row and grid share `cardListData`;
 * `noOfColumns` and `isVertical` affect the grid alone.
 */
import {
  address,
  color,
  count,
  filledText,
  flag,
  identifier,
  list,
  openRecord,
  record,
  type Shaped,
  text,
} from '@/core/shape';
import { ctaAction } from '@/widgets/ctaAction';

/**
 * The fields spread from `ctaAction` bring the `action`, `actionData` and `analyticsData` that
 * `clickOnGridCard` reads, so they are not listed here.
 */
const habitCardItem = record({
  id: identifier,
  text,
  textColor: color,
  subText: filledText,
  subTextColor: color,
  image: address,
  cardBgColor: color,
  label: filledText,
  successText: text,
  btnBgColor: color,
  btnLabelColor: color,
  btnIcon: address,
  /** Names the habit. */
  code: text,
  category: filledText,
  type: text,
  ...ctaAction.fields,
  /** The task can be done in the app: `lumoTaskData` then takes the place of the card's action. */
  isCompletableFromLUMO: flag,
  lumoTaskData: openRecord({ action: text }),
  analytics: record({ CARD_CLICKED: text }),
});
export type HabitCardItem = Shaped<typeof habitCardItem>;

export const actionCards = record({
  cardListData: list(habitCardItem),
  showInGrid: flag,
  noOfColumns: count,
  isVertical: flag,
  errorData: record({ buttonText: text, errImage: address }),
});
export type IActionCards = Shaped<typeof actionCards>;
