import { useAppActions } from '@/actions';
import { EVENT_MAP, triggerAnalyticsEvents } from '@/utils/analytics';

import { HealthJourney, type IHealthJourneyProps } from './HealthJourney';

type IJourneyOfPage = Pick<IHealthJourneyProps, 'title' | 'stepsIcon' | 'selectedStageText' | 'planStages'>;

/** The journey as a page's widget: it tells which stages customers look at, and its buttons act. */
export function HealthJourneyWrapper({ title, stepsIcon, selectedStageText, planStages }: IJourneyOfPage) {
  const { handleAppAction } = useAppActions();
  return (
    <HealthJourney
      title={title}
      stepsIcon={stepsIcon}
      selectedStageText={selectedStageText}
      planStages={planStages}
      handleJourneyStepClicked={(name) => triggerAnalyticsEvents(EVENT_MAP.JOURNEY_VIEWED, { Month: name })}
      onAction={(cta) => void handleAppAction(cta)}
    />
  );
}
