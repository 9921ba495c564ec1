import { address, anyRecord, color, flag, openRecord, record, text, viewStyle } from '@/core/shape';
import { swipeSettings, swipeStyles, taskCta } from '@/shared/habits/BoostControls';
import { boostTimer } from '@/shared/habits/BoostCountDown';
import { boostStep } from '@/shared/habits/BoostStep';

export const multiTaskBoost = record({
  heading: record({ endsInTimer: boostTimer }),
  task: record({ ...boostStep.fields, completedColor: color, taskCta }),
  boost: record({
    icon: address,
    title: text,
    subtitle: text,
    rightIcon: address,
    isCardClickable: flag,
    action: text,
    actionData: anyRecord,
    analyticsPayload: openRecord({ eventName: text, eventData: anyRecord }),
  }),
  swipeToBoost: swipeSettings,
  footer: record({ footerIcon: address, footerText: text, backgroundColor: color, textColor: color }),
  config: record({
    ...swipeStyles.fields,
    outerContainerStyle: viewStyle,
    containerStyle: viewStyle,
    innerContainerStyle: viewStyle,
  }),
});
