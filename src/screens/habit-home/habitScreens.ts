// The habit programme's screens and pages: names only. The app reaches each of them lazily, by the tables beside it.
export { OrderProcessing } from '@/screens/payments/OrderProcessing/OrderProcessing';

export { DailyTasks } from './daily-tasks/DailyTasks';
export { HabitHome } from './home/HabitHome';
export { TabsView } from './home/TabsView';
export { TreatmentPlan } from './home/TreatmentPlan';
export { HabitNavigationStack } from './pages/HabitNavigationStack';
export { ViewLogsPage } from './pages/logs/ViewLogsPage';
export { SummaryPage } from './pages/summary/SummaryPage';
export { WeeklyProgress } from './pages/weekly-progress/WeeklyProgress';
export { Boost } from './rewards/Boost';
export { TreatmentConcerns } from './treatment/concerns/TreatmentConcerns';
export { TreatmentMilestones } from './treatment/milestones/TreatmentMilestones';
