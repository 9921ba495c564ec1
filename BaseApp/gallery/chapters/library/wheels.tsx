/*
 * Samples of scroll wheels for numbers, dates and times, together with form banners and an
 * assessment shell. The wheels are controlled from here: each change is stored in local state and
 * passed back in. The date samples also print the stored value, which shows what the wheel
 * reported.
 */
import { useState } from 'react';

import { iconUrl } from '@/config/origins';
import DateWheel, { type IDateWheelProps } from '@/lumo/src/components/common/DateWheel';
import DynamicallySelectedPicker from '@/lumo/src/components/common/DynamicallySelectedPicker';
import { MiniAssessmentAppShell } from '@/lumo/src/components/common/MiniAssessmentAppShell';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import { InfoBanner } from '@/screens/assessment/home/FormBanner';

import type { IChapter } from '../../types';

const GLASSES = [1, 2, 3, 4, 5, 6].map((value) => ({ label: String(value), value }));
/**
 * Months count from 0, so 4 is May: 17 May 2024, 9:30 in local time.
 */
const LAST_DAY = new Date(2024, 4, 17, 9, 30);

function Glasses() {
  // This is a position in the list, not a number of glasses: index 2 selects the value 3.
  const [index, setIndex] = useState(2);
  return (
    <DynamicallySelectedPicker
      accessibilityLabel="Glasses"
      items={GLASSES}
      initialSelectedIndex={index}
      selectedItemLabel=" glasses"
      onScroll={(position) => setIndex(position.index)}
    />
  );
}

/**
 * Takes the wheel's props except the date, which it owns. Since the date starts at LAST_DAY, the
 * sample that passes the same day as maximumDate opens exactly at its upper limit. The spread
 * comes first, so a caller cannot override the date or its change handler.
 */
function Moment(wheel: Omit<IDateWheelProps, 'date'>) {
  const [date, setDate] = useState(LAST_DAY);
  return (
    <>
      <DateWheel {...wheel} date={date} onDateChange={setDate} />
      <Typography variant="tag-regular">{date.toLocaleString('en-GB')}</Typography>
    </>
  );
}

/**
 * Only the position differs between the two banner samples; the colours are read from the theme
 * while rendering.
 */
function Notice({ position }: { position: string }) {
  const { PRIMARY } = useTheme().DLS.COLOR;
  return (
    <InfoBanner
      position={position}
      text="A doctor reads your answers"
      iconUrl={iconUrl('prescription')}
      backgroundColor={PRIMARY[100]}
      iconBackgroundColor={PRIMARY[200]}
    />
  );
}

export const wheels: IChapter = {
  title: 'Wheels and forms',
  samples: [
    { title: 'DynamicallySelectedPicker', Component: Glasses },
    { title: 'DateWheel, a date', Component: () => <Moment maximumDate={LAST_DAY} /> },
    { title: 'DateWheel, a time', Component: () => <Moment mode="time" /> },
    { title: 'InfoBanner, leading', Component: () => <Notice position="leading" /> },
    { title: 'InfoBanner, trailing', Component: () => <Notice position="trailing" /> },
    { title: 'MiniAssessmentAppShell', Component: MiniAssessmentAppShell },
  ],
};
