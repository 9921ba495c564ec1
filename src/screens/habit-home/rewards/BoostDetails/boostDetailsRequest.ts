import { appAction } from '@/core/actions';
import { address, anyRecord, color, filledText, flag, list, orElse, record, type Shaped, text } from '@/core/shape';
import { callAPI } from '@/session/api';
import { isTrustedWithLogin } from '@/session/own-addresses';
import { boostTimer } from '@/shared/habits/BoostCountDown';
import { boostStep } from '@/shared/habits/BoostStep';

import { filled } from '../../page/pageRequests';

const boostTask = record({
  ...boostStep.fields,
  taskCta: record({
    label: text,
    variant: filledText,
    isEnable: flag,
    action: text,
    actionData: anyRecord,
    analyticsData: anyRecord,
  }),
});

export const boostDetailsPageData = record({
  boost: record({
    icon: address,
    title: text,
    subtitle: text,
    gradient: record({ startColor: color, endColor: color }),
  }),
  endsInTimer: boostTimer,
  taskList: list(boostTask),
  onMountEvents: list(appAction),
});

export const boostDetailsConfig = record({ url: orElse(text, ''), method: orElse(text, '') });

export type BoostTask = Shaped<typeof boostTask>;
export type BoostDetailsPageData = Shaped<typeof boostDetailsPageData>;
export type BoostDetailsConfig = Shaped<typeof boostDetailsConfig>;

/** Rejects without a page; a refusal may hold one. A link can name the address, too, so it has to be one of ours. */
export async function fetchBoostDetails({ url, method }: BoostDetailsConfig): Promise<BoostDetailsPageData> {
  const answer = isTrustedWithLogin(url) ? await callAPI(url, method) : undefined;
  const page = filled(boostDetailsPageData(answer?.data));
  if (!page) throw new Error('The answer holds no boost.');
  return page;
}
