/*
 * Declares the data that the daily thought and the grid of records accept.
 */
import { converted, count, filledList, needed, record, text, viewStyle } from '@/core/shape';

export const dailyThought = record({ title: text, description: text });

export const taskRecord = record({
  id: text,
  label: text,
  /** The value. */
  record: text,
  /** A few words after the value. */
  taskRecord: text,
  config: viewStyle,
});

/**
 * Five columns become 3. A count of 0 becomes undefined through `||`, and the grid's view then
 * takes its default of 2.
 */
export const taskRecordGrid = record({
  noOfColumns: converted(count, (columns) => Math.min(columns, 3) || undefined),
  userTaskRecord: needed(filledList(taskRecord)),
  config: viewStyle,
});
