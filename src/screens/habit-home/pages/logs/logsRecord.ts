/*
 * Describes the record of the logs page: its entries, title, view event and the texts for an empty
 * list. The props of a drawn entry are derived from the same shape.
 */
import { imageStyle, list, record, type Shape, type Shaped, text, textStyle, viewStyle } from '@/core/shape';

import { pageViewEvent } from '../../page/usePageViewEvent';

const photos = list(text);
/** Null takes the gap under an entry away, so it isn't absent here. */
const photosOrNull: Shape<readonly string[] | null> = (input) => (input === null ? null : photos(input));

/**
 * `config` belongs to the single entry, so entries of one list can be styled differently.
 */
const dailyLogItem = record({
  id: text,
  title: text,
  heading: text,
  description: text,
  images: photosOrNull,
  config: record({
    containerStyles: viewStyle,
    titleStyles: textStyle,
    noteContainerStyles: viewStyle,
    noteStyles: textStyle,
    descriptionStyles: textStyle,
    imageContainerStyles: viewStyle,
    bothImageStyles: imageStyle,
  }),
});

export const habitLogsData = record({
  list: list(dailyLogItem),
  title: text,
  analyticsData: pageViewEvent,
  emptyState: record({ title: text, subTitle: text }),
});

export type DailyLogItem = Shaped<typeof dailyLogItem>;
