/*
 * Samples of a widget column and of its loading placeholder. The column is fed hand-written page
 * data, including widgets nested in a section.
 */
import { View } from 'react-native';

import { LazyLoadSkelton, WidgetColumn } from '@/widgets/runtime';

import type { IChapter } from '../../types';

/**
 * Wraps the two values in the type, data and props nesting that the column's entries use.
 */
const goal = (title: string, completePercentage: number) => ({
  type: 'GOAL',
  data: { props: { data: { title, completePercentage } } },
});

/**
 * The middle entry has a type and no data, between two kinds that carry theirs.
 */
const Column = () => (
  <View>
    <WidgetColumn
      pageData={[
        goal('Water', 40),
        { type: 'WIDGET_OF_TOMORROW' },
        {
          type: 'SECTION',
          data: { props: { title: 'Around others' }, widgets: [goal('Sleep', 80), goal('Steps', 10)] },
        },
      ]}
    />
  </View>
);

export const pages: IChapter = {
  title: 'Pages',
  samples: [
    { title: 'WidgetColumn', Component: Column },
    { title: 'LazyLoadSkelton', Component: LazyLoadSkelton },
  ],
};
