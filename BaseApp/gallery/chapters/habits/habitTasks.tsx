/*
 * Shows the daily task widgets: progress rings, the week strip, the reminder switch, the stack of
 * task cards and the reward modal. Fixed arrays supply a week and three tasks. Where a widget
 * expects an action to be carried out, a local function reports success straight away, so the flow
 * can go on without a server.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { iconUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import { useTheme } from '@/lumo/src/theme';
import { CircularProgressAndText, CircularProgressHeader, PlusMinus } from '@/shared/habits/CircularProgress';
import { HabitTaskCardsStack } from '@/shared/habits/HabitTaskCardsStack';
import { ToggleSwitch } from '@/shared/habits/ToggleSwitch';
import { TrackerModal } from '@/shared/habits/TrackerModal';
import { WeeklyProgressStateList } from '@/shared/habits/WeeklyProgressState';
import type { ICtaPress } from '@/widgets/actions';

import type { IChapter } from '../../types';

function EdgeToEdge({ children }: { children: ReactNode }) {
  // Cancels side padding of SIZE[4] on the page around it, so the card stack gets the full width.
  return <View style={{ marginHorizontal: -useTheme().DLS.SIZE[4] }}>{children}</View>;
}

/**
 * Matched to the days by position, so it needs seven entries in the order Monday to Sunday. A
 * shorter list would leave the last days with an undefined state.
 */
const STATES = ['COMPLETED', 'MISSED', 'COMPLETED', 'INCOMPLETE', 'INACTIVE', 'INACTIVE', 'INACTIVE'];
/**
 * Dates count up from 12 with the index: Thursday has index 3, so it gets date 15 and the state
 * INCOMPLETE, and it is the one active day. The days after it are INACTIVE.
 */
const WEEK = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'].map((day, index) => ({
  id: day,
  day,
  date: `${12 + index}`,
  state: STATES[index],
  progress: 40,
  active: day === 'Thu',
}));

const HEADER = { text: 'Your tasks today', subText: '3 tasks pending', tasksCompletedText: 'All done', unit: '%' };

/**
 * The id is the array index, so the first task has id 0. Code that tests an id for truthiness
 * would pass over that card.
 */
const TASKS = ['Massage your scalp', 'Take your vitamins', 'Drink two litres'].map((text, id) => ({
  id,
  title: { text },
  description: { text: 'A little every day does more than a lot once a week.' },
  image: iconUrl('prescription'),
  button: { text: 'I did it' },
  firstAction: { action: 'ENDPOINT' },
}));

/**
 * Answers in the shape of a finished ENDPOINT action, with status true and empty data. The
 * callback is optional: without one, nothing is called and the promise resolves to undefined. Both
 * the card stack and the reward modal use it.
 */
const succeed = async ({ callBack }: ICtaPress) => callBack?.({ action: 'ENDPOINT', status: true, data: {} });

function RewardWithTwoButtons() {
  // The setter goes to the modal among its actions, so the modal can close itself while this
  // component keeps the state. The button can then open it again.
  const [isDisplayed, setIsDisplayed] = useState(false);
  return (
    <>
      <Button onPress={() => setIsDisplayed(true)}>Show the reward</Button>
      <TrackerModal
        isDisplayed={isDisplayed}
        image={iconUrl('gift')}
        icon={iconUrl('close')}
        title="Seven days in a row"
        htmlText="You have earned <b>50 points</b>."
        cta={{ label: 'Collect', actionData: { action: 'ENDPOINT' } }}
        ctaSecondary={{ label: 'Later' }}
        actions={{ setIsDisplayed, onRewardModalCtaClick: succeed }}
      />
    </>
  );
}

export const habitTasks: IChapter = {
  title: 'Habit tasks',
  samples: [
    {
      title: 'CircularProgressHeader',
      // Two headers with the same texts, one half done and one at 100, to compare progress under
      // way with a finished day.
      Component: () => (
        <>
          <CircularProgressHeader {...HEADER} value={50} showProgressIndicator />
          <CircularProgressHeader {...HEADER} value={100} showProgressIndicator />
        </>
      ),
    },
    { title: 'CircularProgressAndText', Component: () => <CircularProgressAndText text="Water" value={65} unit="%" /> },
    { title: 'PlusMinus', Component: () => <PlusMinus /> },
    {
      title: 'WeeklyProgressStateList',
      // The default stands in for an item without a day, so the toast is still given a string.
      Component: () => (
        <WeeklyProgressStateList data={WEEK} actions={{ onItemClick: ({ day = '' }) => toast('success', day) }} />
      ),
    },
    {
      title: 'ToggleSwitch',
      // The permission check resolves to true without asking the platform, so the switch can be
      // tried on any device.
      Component: () => (
        <ToggleSwitch showCheckBox isEnable reminderText="Remind me" actions={{ checkPermission: async () => true }} />
      ),
    },
    {
      title: 'HabitTaskCardsStack',
      Component: () => (
        <EdgeToEdge>
          <HabitTaskCardsStack taskListData={TASKS} maxLines={2} actions={{ onTaskCompleted: succeed }} />
        </EdgeToEdge>
      ),
    },
    { title: 'TrackerModal', Component: RewardWithTwoButtons },
  ],
};
