import { useEffect, useEffectEvent, useState } from 'react';

import DateWheel from '@/lumo/src/components/common/DateWheel';
import { padZero } from '@/lumo/src/utils';
import type { IAnswerRecord } from '@/stores/form-questions';

interface IDatePickerWrapperProps {
  state: { selectedDateData?: Date };
  actions: {
    setSelectedDateData?: (date: Date) => void;
    onValueChange?: (selection: readonly IAnswerRecord[]) => void;
  };
}

/** "1990-05-17", in the phone's time zone. */
export function getFormattedDateForBasicDetails(value: Date | string | number): string {
  const date = new Date(value);
  return [padZero(date.getFullYear(), 4), padZero(date.getMonth() + 1, 2), padZero(date.getDate(), 2)].join('-');
}

/** The date step. It has an answer from the moment it shows. */
export function DatePickerWrapper({ state, actions }: IDatePickerWrapperProps) {
  const [today] = useState(() => new Date());
  const date = state.selectedDateData ?? today;
  const text = getFormattedDateForBasicDetails(date);

  const answer = useEffectEvent(() => actions.onValueChange?.([{ option: 0, text }]));
  useEffect(() => answer(), [text]);

  return <DateWheel date={date} maximumDate={today} onDateChange={actions.setSelectedDateData} />;
}
