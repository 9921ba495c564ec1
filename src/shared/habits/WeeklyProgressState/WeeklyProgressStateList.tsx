import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useTheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { type IProgressDay, weeklyProgressStateList } from './shape';
import { type IDayActions, WeeklyProgressState } from './WeeklyProgressState';

/** How each day of a week went. It keeps the days that it was first given. */
export const WeeklyProgressStateList = behindShape(weeklyProgressStateList, WeeklyProgressStateListView);

function WeeklyProgressStateListView({ data = [], actions }: WidgetProps<typeof weeklyProgressStateList, IDayActions>) {
  const { SIZE } = useTheme().DLS;
  const [days, setDays] = useState(data);
  if (days.length === 0) return null;

  function onItemClick(pressed: IProgressDay): void {
    actions.onItemClick?.(pressed);
    setDays(days.map((day) => ({ ...day, active: day.id === pressed.id })));
  }

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ gap: SIZE[1] }}>
      {days.map((day, index) => (
        <WeeklyProgressState key={index} item={day} actions={{ onItemClick }} />
      ))}
    </ScrollView>
  );
}

WeeklyProgressStateListView.actions = ['onItemClick'];
