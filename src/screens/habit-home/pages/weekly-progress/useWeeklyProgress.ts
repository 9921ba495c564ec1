import { useState } from 'react';

import { useGoBack } from '@/navigation/hooks';

import { WeeklyProgressData } from './WeeklyProgressData';

const LAST_DAY = '7';

/** A week of habits, and the task cards of the day that is picked in it. */
export function useWeeklyProgress() {
  const { banner, pageHeader, cardListData } = WeeklyProgressData;
  const [dayId, setDayId] = useState(LAST_DAY);
  const goBack = useGoBack();
  return {
    state: { banner, pageHeader, cardListData, selectedItem: cardListData[dayId] ?? [] },
    actions: {
      handleGoBack: () => goBack(),
      onItemClick: ({ id = LAST_DAY }: { id?: string | number }) => setDayId(String(id)),
    },
  };
}
