/*
 * Shows the blocks of the habit pages, most of them stretched to the screen's edges by a shared
 * wrapper. Small builder functions give the locker its groups and rows, and pictures are addressed
 * by rewriting the logo's address. The weekly page header is the one sample fed by a hook. The
 * wrapper function is exported, and the treatment chapter uses it too.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import { useTheme } from '@/lumo/src/theme';
import { HabitBannerTop } from '@/screens/habit-home/blocks/HabitBannerTop';
import { Locker } from '@/screens/habit-home/blocks/locker-card';
import { HabitDailyThought, HabitUserProfile, HabitUserTaskRecordGrid } from '@/screens/habit-home/blocks/user-pieces';
import { LogButton } from '@/screens/habit-home/pages/LogButton';
import { PageHeader } from '@/screens/habit-home/pages/weekly-progress/PageHeader';
import { useWeeklyProgress } from '@/screens/habit-home/pages/weekly-progress/useWeeklyProgress';

import type { IChapter } from '../../types';

/**
 * Swaps the word logo in the logo's address for another name and keeps the folder and extension.
 * 'icons/wallet' thus points to a subfolder beside the logo. Only the first match is replaced, so
 * the address must not contain that word earlier on.
 */
const picture = (name: string) => imageUrl('logo').replace('logo', name);

function AsWideAsTheScreen({ children }: { children: ReactNode }) {
  const { COLOR, SIZE } = useTheme().DLS;
  // The negative margin pulls both sides out by SIZE[4]. It reaches the edges exactly only while
  // the page around it pads its sides by the same step.
  const style = { marginHorizontal: -SIZE[4], paddingVertical: SIZE[1], backgroundColor: COLOR.BACKGROUND[200] };
  return <View style={style}>{children}</View>;
}

/**
 * Takes an element, not a component, and that element is built when the calling module loads.
 * Hooks can't be called in the argument, so a sample that needs them is passed as a component of
 * its own, as with Week.
 */
export const wide = (title: string, sample: ReactNode) => ({
  title,
  Component: () => <AsWideAsTheScreen>{sample}</AsWideAsTheScreen>,
});

const RECORDS = [
  { id: 'streak', label: 'Streak', record: '12', taskRecord: 'days' },
  { id: 'tasks', label: 'Tasks', record: '48', taskRecord: 'done' },
  { id: 'boosts', label: 'Boosts', record: '3', taskRecord: 'claimed' },
];

/**
 * The label is also the id, so labels must be unique within one group. 'Daily tasks' can appear in
 * both weeks because each group has its own data array.
 */
const row = (label: string, amount: string) => ({ id: label, title: { text: label }, amount: { text: amount } });

/**
 * The header amount is passed in and not summed from the rows. Whoever edits the locker must keep
 * them in step: 25 and 10 make the 35 of 'This week'.
 */
const group = (label: string, amount: string, rows: ReturnType<typeof row>[]) => ({
  id: label,
  header: {
    title: { text: label, variant: 'body-base-bold' },
    amount: { text: amount },
    isHeader: true,
    images: { arrowUp: picture('fold-up'), arrowDown: picture('fold-down') },
  },
  data: rows,
});

/**
 * The hook's pageHeader state is spread into props, so its field names have to match the props of
 * PageHeader.
 */
function Week() {
  const { state, actions } = useWeeklyProgress();
  return <PageHeader {...state.pageHeader} actions={actions} />;
}

export const habitPages: IChapter = {
  title: 'Habit pages',
  samples: [
    wide(
      'HabitBannerTop',
      <HabitBannerTop
        banner={picture('habit-banner')}
        title="Your habits so far"
        actions={{ onBackPress: () => toast('success', 'Back') }}
      />,
    ),
    {
      title: 'HabitUserProfile',
      Component: () => <HabitUserProfile name="Meera Nair" level="Level 3" image={picture('people/farah-khan')} />,
    },
    wide(
      'HabitUserTaskRecordGrid',
      <>
        <HabitUserTaskRecordGrid userTaskRecord={RECORDS.slice(0, 1)} />
        <HabitUserTaskRecordGrid userTaskRecord={RECORDS.slice(0, 2)} />
        <HabitUserTaskRecordGrid noOfColumns={3} userTaskRecord={RECORDS} />
      </>,
    ),
    wide(
      'HabitDailyThought',
      <HabitDailyThought title="Thought of the day" description="Small steps count, as long as you take them daily." />,
    ),
    wide(
      'Locker',
      <Locker
        title={{ text: 'Your locker', image: picture('icons/wallet') }}
        subTitle={{ text: 'You have earned <b>₹85</b> so far' }}
        data={[
          group('This week', '₹35', [row('Daily tasks', '₹25'), row('Boosts', '₹10')]),
          group('Last week', '₹50', [row('Daily tasks', '₹50')]),
        ]}
      />,
    ),
    wide(
      'LogButton',
      <LogButton
        text="View logs"
        image={picture('icons/test-line')}
        actions={{ buttonClick: () => toast('success', 'View logs') }}
      />,
    ),
    wide('PageHeader', <Week />),
  ],
};
