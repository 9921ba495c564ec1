import { reportEvent, useEventSwitch } from '@/actions';
import { logError } from '@/core/errors/logError';

import { ExpertAdvice, type IExpertAdviceProps } from './ExpertAdvice';

/** The experts, whose button does what the page says. */
export function ExpertAdviceWrapper(props: Omit<IExpertAdviceProps, 'handleCtaClick'>) {
  const { onEventSwitch } = useEventSwitch();
  return (
    <ExpertAdvice
      {...props}
      handleCtaClick={(action, actionData, analyticsData) => {
        reportEvent({ eventName: analyticsData?.eventName, eventData: analyticsData?.properties });
        onEventSwitch(action, actionData).catch(logError);
      }}
    />
  );
}
