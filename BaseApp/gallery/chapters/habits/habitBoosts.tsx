/*
 * Shows the habit boost widgets: a task list in an accordion, a boost card in two forms, and the
 * boost shell without props. Both boost cards are the same component, and the props that are
 * passed decide between a task button with progress and a swipe slider with pictures. Their
 * completion callbacks end in a toast.
 */
import { animationUrl, iconUrl, imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import { BoostAppShell } from '@/shared/habits/BoostFrame';
import { HabitAccordionTasksList } from '@/shared/habits/HabitAccordionTasks';
import { SwipeToBoost } from '@/shared/habits/SwipeToBoost';

import type { IChapter } from '../../types';

/**
 * The callback's first argument is the day's name and the second its index, despite what they are
 * called. day < 2 therefore ticks Monday and Tuesday, which matches the '2 of 5' shown above the
 * list. The name doubles as id, so it must stay unique.
 */
const ROWS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'].map((progress, day) => ({
  id: progress,
  progress,
  isCheckBox: true,
  checkBox: { type: 'icon', isChecked: day < 2, icon: iconUrl('arrived') },
}));

export const habitBoosts: IChapter = {
  title: 'Habit boosts',
  samples: [
    {
      title: 'HabitAccordionTasksList',
      Component: () => (
        <HabitAccordionTasksList isAccodion progressRecord={[{ title: 'Water', subText: '2 of 5', list: ROWS }]} />
      ),
    },
    {
      title: 'SwipeToBoost',
      // The figures are written by hand and have to agree: '2 of 5' is 40 per cent, given once as
      // the bar's value and again as the text on its icon.
      Component: () => (
        <SwipeToBoost
          heading={{
            title: { text: 'Water boost' },
            reward: { text: '+10' },
            endsInTimer: { text: 'Ends in', timer: 90_000_000 },
          }}
          taskProgress={{ title: 'This week', list: [{ progress: 'Days', progressValue: '2 of 5' }] }}
          showHorizontalLine
          showMore={{ startText: 'Three to go' }}
          progressAnimation={{ type: 'static', value: 40, barColor: 'seagreen', textOnIcon: '40%' }}
          taskCta={{ label: 'Log a glass', firstAction: { action: 'ENDPOINT' } }}
          actions={{ onTaskCompleted: () => toast('success', 'Log a glass') }}
        />
      ),
    },
    {
      title: 'SwipeToBoost with pictures',
      // Leaves out taskProgress and taskCta and passes swipeToBoost instead, so onSwipeToBoost is
      // the callback here, not onTaskCompleted.
      Component: () => (
        <SwipeToBoost
          heading={{ title: { text: 'Gift boost' } }}
          background={{ image: imageUrl('habit-banner'), bottomImage: iconUrl('gift') }}
          swipeToBoost={{
            text: 'Swipe to boost',
            isEnable: true,
            showLottieIcon: true,
            sliderEnabledLottie: animationUrl('gift'),
            firstAction: { action: 'ENDPOINT' },
          }}
          config={{ innerContainerStyle: { marginBottom: 32 } }}
          actions={{ onSwipeToBoost: () => toast('success', 'Boosted') }}
        />
      ),
    },
    { title: 'BoostAppShell', Component: () => <BoostAppShell /> },
  ],
};
