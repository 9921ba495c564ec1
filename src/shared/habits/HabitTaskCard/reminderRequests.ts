import { anyRecord } from '@/core/shape';
import type { CtaAction } from '@/widgets/ctaAction';

type Fields = Readonly<Record<string, unknown>>;
type TaskId = string | number | undefined;

const bodyOf = ({ actionData }: CtaAction): Fields => anyRecord(actionData?.endpointBody) ?? {};

/** What the action's own body says holds over `reminder`. */
const saving = (cta: CtaAction, reminder: Fields, eventData: Fields): CtaAction => ({
  action: cta.action,
  actionData: { ...cta.actionData, endpointBody: { habit: { reminder: { ...reminder, ...bodyOf(cta) } } } },
  analyticsData: { ...cta.analyticsData, eventData: { ...cta.analyticsData?.eventData, ...eventData } },
});

/** `wasOn` is what the switch showed before the press. */
export const switchRequest = (cta: CtaAction, taskId: TaskId, wasOn: boolean): CtaAction =>
  saving(cta, { taskId, active: !wasOn }, { id: taskId });

/** A time that the switch has asked for also turns it. */
export const isOnAfterTime = (cta: CtaAction, wasOn: boolean): boolean =>
  bodyOf(cta).fromToggle === true ? !wasOn : wasOn;

export const timeRequest = (cta: CtaAction, taskId: TaskId, wasOn: boolean, time: string): CtaAction =>
  saving(cta, { taskId, time, active: isOnAfterTime(cta, wasOn) }, { id: taskId, time });
