import type { callToAction } from '@/screens/onboarding/steps/blocks/CompleteCtaAction';
import type { dynamicBanner } from '@/screens/onboarding/steps/blocks/DynamicBanner';
import type { spacer } from '@/screens/onboarding/steps/blocks/Spacer';
import type { richText } from '@/screens/onboarding/steps/blocks/Text';
import type { SentStep } from '@/screens/onboarding/steps/step';

import { BRANDS } from '../brands.ts';
import type { Visitor } from './visitor.ts';

/** The data of a composition: its widgets by their ids, in their order. */
export const inOrder = (widgets: Record<string, unknown>) => ({ widgetOrder: Object.keys(widgets), widgets });

export const closing = ({ brand, origin }: Visitor) => ({
  type: 'COMPOSITION_WIDGETS',
  data: inOrder({
    banner: {
      type: 'DYNAMIC_BANNER',
      data: {
        activeType: 'IMG',
        link: `${origin}/images/friends.svg`,
        config: { containerStyle: { marginTop: 24, height: 160 } },
      },
    } satisfies SentStep<typeof dynamicBanner>,
    gap: { type: 'SPACER', data: { size: 3 } } satisfies SentStep<typeof spacer>,
    text: {
      type: 'TEXT',
      data: {
        text: `Welcome to <b>${BRANDS[brand].name}</b>. Our doctors are a tap away, whenever you need them.`,
        variant: 'subheading-regular',
        style: { textAlign: 'center', marginHorizontal: 24, marginBottom: 24 },
      },
    } satisfies SentStep<typeof richText>,
    onward: {
      type: 'CONTENT_CTA_ACTION',
      data: {
        title: 'You are all set',
        config: { buttonConfig: { width: 240 }, buttonContainer: { marginBottom: 24 } },
        buttonCTA: {
          primaryCtaText: 'Start exploring',
          primaryCtaActions: [
            { actionName: 'TRIGGER_EVENTS', actionData: { eventName: 'Onboarding Closing Clicked' } },
          ],
        },
      },
    } satisfies SentStep<typeof callToAction>,
  }),
});

/** None of the first ones has anything to show. */
export const BROKEN_BLOCKS = {
  custom: { type: 'CUSTOM_RENDER_WIDGET', data: { html: 7 } },
  banner: { type: 'DYNAMIC_BANNER', data: { activeType: 'IMG', link: 5 } },
  spacer: { type: 'SPACER', data: { size: 'big' } },
  text: { type: 'TEXT', data: { text: ['Hello'] } },
  button: { type: 'BUTTON', data: { label: null, actions: 'go' } },
  emptyComposition: { type: 'COMPOSITION_WIDGETS', data: { widgetOrder: ['gone', null], widgets: [] } },
  composition: {
    type: 'COMPOSITION_WIDGETS',
    enableSkip: 'yes',
    data: inOrder({
      banner: { type: 'DYNAMIC_BANNER', data: { activeType: 'FILM', link: 'film:', config: 'wide' } },
      options: { type: 'OPTIONS_LIST', data: { items: 'all', itemsPerRow: 0 } },
      text: { type: 'TEXT', data: { text: 'Still here', variant: 3, style: { opacity: 'half', textAlign: 'center' } } },
      nothing: null,
      onward: {
        type: 'CONTENT_CTA_ACTION',
        data: { title: {}, config: [], buttonCTA: { primaryCtaText: 'Carry on', primaryCtaActions: null } },
      },
    }),
  },
};
