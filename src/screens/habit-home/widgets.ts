import { ProgressBar } from '@/shared/habits/ProgressBar';
import { lazyWidget } from '@/widgets/lazyWidget';
import type { IWidgetTable } from '@/widgets/widgetTable';

export const widgets: IWidgetTable = {
  PROGRESS_ROW: () => ProgressBar,
  DAILY_THOUGHT: lazyWidget(() => import('./blocks/user-pieces').then(({ HabitDailyThought }) => HabitDailyThought)),
  TASK_RECORDS: lazyWidget(() =>
    import('./blocks/user-pieces').then(({ HabitUserTaskRecordGrid }) => HabitUserTaskRecordGrid),
  ),
  TREATMENT_PLAN: lazyWidget(() =>
    import('./treatment/plan/planWidgets').then(({ SingleTreatmentPlan }) => SingleTreatmentPlan),
  ),
  TREATMENT_PLAN_TABS: lazyWidget(() =>
    import('./treatment/plan/planWidgets').then(({ SingleTreatmentPlanWrapper }) => SingleTreatmentPlanWrapper),
  ),
  TREATMENT_PLAN_WIDGETS: lazyWidget(() =>
    import('./treatment/plan/planWidgets').then(({ SingleTreatmentPlanWidgets }) => SingleTreatmentPlanWidgets),
  ),
  TREATMENT_CONCERNS: lazyWidget(() =>
    import('./treatment/concerns/TreatmentConcerns').then(({ TreatmentConcerns }) => TreatmentConcerns),
  ),
  TREATMENT_CONTENT: lazyWidget(() =>
    import('./content/TreatmentContent').then(({ TreatmentContentContainer }) => TreatmentContentContainer),
  ),
  TREATMENT_EFFICACY: lazyWidget(() =>
    import('./blocks/treatment-cards').then(({ TreatmentEfficacy }) => TreatmentEfficacy),
  ),
  TREATMENT_MILESTONES: lazyWidget(() =>
    import('./blocks/treatment-cards').then(({ TreatmentMilestones }) => TreatmentMilestones),
  ),
  TREATMENT_DAYS: lazyWidget(() => import('./blocks/treatment-cards').then(({ TreatmentDays }) => TreatmentDays)),
  TREATMENT_PROGRESS: lazyWidget(() =>
    import('./blocks/treatment-cards').then(({ TreatmentProgress }) => TreatmentProgress),
  ),
  INFO_CARD: lazyWidget(() => import('./blocks/InfoCard').then(({ InfoCard }) => InfoCard)),
  SHOW_MORE: lazyWidget(() => import('./blocks/ShowMoreRow').then(({ ShowMoreRow }) => ShowMoreRow)),
  LOCKER_CARD: lazyWidget(() => import('./blocks/locker-card').then(({ Locker }) => Locker)),
  BOOST: lazyWidget(() => import('./rewards/Boost').then(({ Boost }) => Boost)),
  REWARD_COLLECT: lazyWidget(() => import('./rewards/RewardCollect').then(({ RewardCollect }) => RewardCollect)),
  ACTIVITY_CARDS: lazyWidget(() =>
    import('./rewards/ActivityCardList').then(({ ActivityCardList }) => ActivityCardList),
  ),
  HABIT_CARD: lazyWidget(() => import('./home-card').then(({ HabitHomePage }) => HabitHomePage)),
  GROWTH_TRACKER: lazyWidget(() =>
    import('./home-card/GrowthTrackerCard').then(({ GrowthTrackerCard }) => GrowthTrackerCard),
  ),
  WELLNESS_COACH: lazyWidget(() =>
    import('./home-card/HabitWellnessCoach').then(({ HabitWellnessCoach }) => HabitWellnessCoach),
  ),
  LOG_BUTTON: lazyWidget(() => import('./pages/LogButton').then(({ LogButton }) => LogButton)),
};

export const CommonWidgetMap: IWidgetTable = {
  HABIT_CARD: lazyWidget(() => import('./home-card').then(({ HabitHomePageContainer }) => HabitHomePageContainer)),
};
