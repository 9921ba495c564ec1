import type { Sent } from '@/core/shape';
import type { boostDetailsPageData } from '@/screens/habit-home/rewards/BoostDetails/boostDetailsRequest';
import type { rewardCollect } from '@/screens/habit-home/rewards/RewardCollect/shape';
import type { multiTaskBoost } from '@/shared/habits/MultiTaskBoost/shape';
import type { swipeToBoostCard } from '@/shared/habits/SwipeToBoost/shape';

import { BOOST_POINTS, type BoostId, boostOf, canClaim } from '../../habits/boosts.ts';
import { progressOf, taskOf } from '../../habits/days.ts';
import { TASK_IDS } from '../../habits/routines.ts';
import { post } from '../../habits/taskRecords.ts';
import { type HabitVisit, openScreen, picture, viewed } from '../habit-home/visit.ts';

export const boostAddress = ({ origin }: HabitVisit, id: BoostId) => `${origin}/portal/growth/boosts/${id}`;

const isClaimed = ({ day }: HabitVisit, id: BoostId) => boostOf(day, id)?.isClaimed === true;
const claim = (id: BoostId) => post(`growth/boosts/${id}`, {}, 'Habit Boost Claimed');
const untilMidnight = () => new Date().setHours(24, 0, 0, 0) - Date.now();
const endsInTimer = () => ({ text: 'Ends in', timer: untilMidnight(), background: '#C2410C', borderColor: '#C2410C' });

const railLooks = (visit: HabitVisit) => ({
  config: { disabledRailBackgroundColor: '#767B84' },
  sliderEnabledImage: picture(visit, 'icons/next'),
  sliderDisabledImage: picture(visit, 'icons/no-next'),
});

const routineHeading = (visit: HabitVisit) => ({
  icon: picture(visit, 'icons/gift'),
  title: `Routine boost: ${BOOST_POINTS.routine} points`,
  subtitle: 'One task, one swipe, and they are in your wallet.',
});

function routineTask(visit: HabitVisit) {
  const task = taskOf(visit.day, TASK_IDS.video);
  return {
    status: task?.status === 'COMPLETED' ? ('completed' as const) : ('active' as const),
    title: task?.title,
    description: 'This task unlocks the boost.',
    completedIcon: picture(visit, 'icons/arrived'),
    image: { imageUrl: picture(visit, 'icons/drop') },
  };
}

/** The lazy boost, whose swipe its task enables. */
export function routineBoost(visit: HabitVisit) {
  const task = routineTask(visit);
  const isOver = isClaimed(visit, 'routine');
  const isEnable = canClaim(visit.day, 'routine');
  const finish = post('growth/task', { taskId: TASK_IDS.video, fromBoost: true }, 'Habit Task Completed');
  const closedText = isOver ? 'Boost claimed' : 'Finish the task first';
  const card = {
    heading: isOver ? undefined : { endsInTimer: endsInTimer() },
    task: { ...task, taskCta: task.status === 'active' ? { label: 'Mark as done', firstAction: finish } : undefined },
    boost: {
      ...routineHeading(visit),
      rightIcon: picture(visit, 'icons/next'),
      isCardClickable: true,
      action: 'APP_NAV',
      actionData: { path: 'BoostDetails', config: { url: `${boostAddress(visit, 'routine')}/details`, method: 'GET' } },
    },
    swipeToBoost: {
      text: isEnable ? 'Swipe to claim' : closedText,
      isEnable,
      firstAction: claim('routine'),
      ...railLooks(visit),
    },
    footer: { footerIcon: picture(visit, 'icons/tips'), footerText: 'A <b>new boost</b> waits every morning.' },
  } satisfies Sent<typeof multiTaskBoost>;
  return { ...card, analyticsData: viewed('Habit Boost Viewed') };
}

export function routineDetails(visit: HabitVisit) {
  const task = routineTask(visit);
  const isOver = isClaimed(visit, 'routine');
  const toTasks = {
    label: 'Go to my tasks',
    // The page was opened from them.
    action: 'NAVIGATE_BACK',
    analyticsData: viewed('Habit Boost Task Opened'),
  };
  const claimStatus = task.status === 'completed' ? 'active' : 'inactive';
  return {
    boost: routineHeading(visit),
    endsInTimer: isOver ? undefined : endsInTimer(),
    taskList: [
      { ...task, taskCta: task.status === 'active' ? toTasks : undefined },
      {
        status: isOver ? 'completed' : claimStatus,
        title: 'Claim your points',
        description: 'Swipe on the boost before the day is over.',
        completedIcon: task.completedIcon,
        image: { isLottieUrlEnable: true, lottieUrl: `${visit.origin}/lottie-files/gift.json` },
        taskCta: isOver ? { label: 'See my wallet', ...openScreen('MyProfileWallet') } : undefined,
      },
    ],
    onMountEvents: [{ action: 'TRIGGER_EVENTS', actionData: viewed('Habit Boost Details Viewed') }],
  } satisfies Sent<typeof boostDetailsPageData>;
}

/** The boost that comes with its page, reloads it and then shows its reward. */
export function streakBoost(visit: HabitVisit) {
  const { completedCount, pendingTask, progressValue } = progressOf(visit.day);
  const tick = { type: 'icon', isChecked: true, isDisable: true, icon: picture(visit, 'icons/arrived') };
  const isCompleted = isClaimed(visit, 'streak');
  const reward = {
    image: picture(visit, 'icons/gift'),
    title: 'Boosted!',
    htmlText: `<b>${BOOST_POINTS.streak} points</b> are in your wallet.`,
    icon: picture(visit, 'icons/close'),
    cta: { label: 'Lovely' },
    skipRefresh: true,
  };
  return {
    isCompleted,
    completeText: 'You have claimed this boost for today.',
    timer: { text: 'The next one comes in', timer: isCompleted ? untilMidnight() : undefined },
    heading: {
      title: { text: 'Daily boost' },
      reward: { text: `+${BOOST_POINTS.streak} points` },
      endsInTimer: isCompleted ? undefined : endsInTimer(),
    },
    background: { background: '#FFF6E9' },
    taskProgress: {
      title: 'For showing up',
      list: [
        { id: 'visit', isCheckBox: true, progress: 'You looked in today', checkBox: tick },
        {
          id: 'tasks',
          progress: 'Tasks so far',
          progressValue: `${completedCount} of ${completedCount + pendingTask}`,
        },
      ],
    },
    showHorizontalLine: true,
    progressAnimation: { type: 'static', value: progressValue, barColor: '#2E9B63' },
    swipeToBoost: {
      text: 'Swipe to boost',
      isEnable: true,
      firstAction: claim('streak'),
      secondAction: { action: 'OPEN_MODAL', actionData: reward },
      ...railLooks(visit),
    },
  } satisfies Sent<typeof swipeToBoostCard>;
}

export function bonusButton(visit: HabitVisit) {
  const isOver = isClaimed(visit, 'bonus');
  return {
    text: isOver ? 'Your bonus is in your wallet' : `${BOOST_POINTS.bonus} bonus points with any boost`,
    icon: picture(visit, 'icons/wallet'),
    button: { text: isOver ? 'Got it' : 'Get bonus', isEnable: canClaim(visit.day, 'bonus') },
    firstAction: claim('bonus'),
  } satisfies Sent<typeof rewardCollect>;
}
