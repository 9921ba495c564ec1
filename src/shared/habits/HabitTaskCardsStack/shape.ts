/*
 * Describes the data for the stack of tasks: the tasks themselves, the carousel's size, and the
 * looks and native ids of its cards.
 */
import { amount, count, filledText, list, record, viewStyle } from '@/core/shape';
import { habitTask } from '@/shared/habits/HabitTask';

export const habitTaskCardsStack = record({
  taskListData: list(habitTask),
  carousel: record({ carouselStyle: record({ width: amount, height: amount }) }),
  /** Of a card's description; 0 for all. */
  maxLines: count,
  taskListDataNativeIds: record({ title: filledText, description: filledText, image: filledText, button: filledText }),
  itemStylesConfig: viewStyle,
});
