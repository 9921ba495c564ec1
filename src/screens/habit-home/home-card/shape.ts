/*
 * Describes the data of the whole home card by putting together records for its parts, some
 * defined here and some imported from the widgets that draw them. The parts end up in
 * habitHomePageData, and the page's type is derived from that. Several are spread rather than
 * nested, so their fields sit side by side at the top level of the data.
 */
import {
  address,
  anyRecord,
  color,
  either,
  filledText,
  flag,
  identifier,
  list,
  oneOf,
  record,
  type Shaped,
  text,
  viewStyle,
} from '@/core/shape';
import { circularProgressHeader } from '@/shared/habits/CircularProgress';
import { habitTaskCardsStack } from '@/shared/habits/HabitTaskCardsStack';

import { actionCards } from './action-cards/shape';
import { horizontalProductCard } from './product-cards/shape';

export const welcomeHeader = record({
  title: text,
  description: text,
  highlightedDescription: text,
  iconUrl: address,
  titleColor: color,
  descriptionColor: color,
});

/** An empty one stands for white. */
const chipColor = either(color, oneOf(['']));

/**
 * Its three colours accept the empty string besides real colours, so code that draws a chip has to
 * handle '' itself.
 */
export const rewardChip = record({
  id: identifier,
  title: text,
  value: text,
  description: text,
  iconUrl: address,
  titleColor: chipColor,
  valueColor: chipColor,
  descriptionColor: chipColor,
});

export const checklistRow = record({ id: identifier, text, image: address, listTextColor: color });

/**
 * These fields are spread into the page's data, so label, code and analytics lie beside headerData
 * and listData there. A new name here must not clash with another top-level field, because in a
 * spread the later one wins.
 */
export const trackerButton = record({
  label: filledText,
  isDisabled: flag,
  btnBgColor: color,
  btnLabelColor: color,
  /** Where it leads: the first of these three that the card has. */
  action: text,
  actionData: anyRecord,
  btnAction: text,
  btnActionData: anyRecord,
  ctaAction: text,
  isOpenRewards: flag,
  category: text,
  /** Names the habit. */
  code: text,
  analytics: record({ CARD_VIEWED: text, CARD_CLICKED: text }),
});

/**
 * A plain object and not a record, so that it can be spread into the larger set of ids for the
 * task list below.
 */
const cardIds = { card: filledText, cta: filledText };
/**
 * Taken from the task stack's own definition, so that the page accepts what the stack accepts when
 * that changes.
 */
const { taskListData, carousel, maxLines, taskListDataNativeIds } = habitTaskCardsStack.fields;

/**
 * The order of the spreads matters where names repeat: a field of trackerButton replaces one of
 * the same name from actionCards, and bgColor, habitCardConfig and nativeIds replace any before
 * them.
 */
export const habitHomePageData = record({
  headerData: welcomeHeader,
  rewardsData: list(rewardChip),
  listData: list(checklistRow),
  ...actionCards.fields,
  circularProgressHeader,
  taskListData,
  carousel,
  maxLines,
  productCards: list(horizontalProductCard),
  isHorizontal: flag,
  ...trackerButton.fields,
  bgColor: color,
  habitCardConfig: viewStyle,
  nativeIds: record({
    habitCard: record(cardIds),
    listData: record(cardIds),
    cardListData: record(cardIds),
    taskListData: record({ ...cardIds, ...taskListDataNativeIds.fields }),
    productCard: record(cardIds),
    circularProgressBar: circularProgressHeader.fields.circularProgressBarNativeIds,
  }),
});
export type HabitHomePageData = Shaped<typeof habitHomePageData>;

export const habitHomePage = record({ data: habitHomePageData });
