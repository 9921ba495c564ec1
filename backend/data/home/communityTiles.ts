import type { Sent } from '@/core/shape';
import type { hybridLayoutWidget } from '@/widgets/common/HybridLayout/shape';

/** Ways into the community: a wide one above two narrow ones. */
export const communityTiles = (origin: string) => [
  {
    id: 'experts',
    image: `${origin}/so/images/feed-banner.svg`,
    title: 'Six doctors, one chat away',
    span: 2,
    aspectRatio: 750 / 360,
    action: 'APP_NAV',
    actionData: { path: 'SecondOpinion', screen: 'experts' },
  },
  {
    id: 'search',
    image: `${origin}/so/images/tile-chat.svg`,
    title: 'Find an answer',
    text: 'Others have asked before',
    aspectRatio: 1.6,
    action: 'APP_NAV',
    actionData: { path: 'SOSearchQuestions', source: 'community-tiles' },
  },
  {
    id: 'ask',
    image: `${origin}/so/images/tile-question.svg`,
    title: 'Ask your own',
    text: 'A doctor replies for free',
    aspectRatio: 1.6,
    action: 'APP_AUTH_NAV',
    actionData: { path: 'SOAskAQuestion' },
  },
];

export const communityWidget = (origin: string) => ({
  type: 'HYBRID_LAYOUT',
  identifier: 'community',
  data: {
    props: {
      header: { title: { text: 'From the community', variant: 'subheading-bold' } },
      layout: { margin: { top: 24 } },
      data: { columns: 2, items: communityTiles(origin) },
    } satisfies Sent<typeof hybridLayoutWidget>,
  },
});

export const BROKEN_COMMUNITY = {
  type: 'HYBRID_LAYOUT',
  data: {
    props: {
      header: 'Community',
      data: { columns: 0, items: [null, { image: 7, title: ['Ask'], span: -1, aspectRatio: 'wide', action: {} }] },
    },
  },
};
