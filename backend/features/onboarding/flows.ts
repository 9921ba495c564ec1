import { isPlainObject } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { onboardingFlow } from '@/screens/onboarding/flow/flowRequest';

import { ok, refuse } from '../../answers.ts';
import { FLOWS } from '../../data/onboarding/flows.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

/** For the next launch. The app itself notes no flow that its launch has begun. */
const SEEN = { actionName: 'SET_IN_LOCAL_STORAGE', actionData: { key: 'ON_BOARDING_welcome', value: 'true' } };
const TO_THE_TABS = { actionName: 'RESET_NAV_STACK', actionData: { path: 'Root' } };

export const flows: Feature = ({ api, brand }) => {
  api.post('/growth/onboarding', record, (c) => {
    const { type: asked, deepLink } = c.req.valid('json');
    const type = textOf(asked);
    if (!Object.hasOwn(FLOWS, type)) return refuse(c, 404, 'There is no such flow.');
    const widgets = FLOWS[type]!({ brand, origin: new URL(c.req.url).origin });
    const report = { actionName: 'TRIGGER_EVENTS', actionData: { eventName: 'Onboarding Ended', eventData: { type } } };
    const onward = isPlainObject(deepLink) ? deepLink : TO_THE_TABS;
    const onCompleteCallbackAction = [report, ...(type === 'welcome' ? [SEEN] : []), onward];
    const flow = { widgetOrder: Object.keys(widgets), onCompleteCallbackAction } satisfies Sent<typeof onboardingFlow>;
    return ok(c, { ...flow, widgets });
  });
};
