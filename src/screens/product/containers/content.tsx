/*
 * Ties the content views to their identifiers, with the shapes that the views' own modules export.
 * Where an entry can be valid and still have nothing to show, a shows test on its data decides.
 */
import { createContainer } from '@/shared/product/createContainer';

import { certifications, Certifications } from '../content/Certifications';
import { homePageName, HomePageName } from '../content/HomePageName';
import { howToUse, HowToUse } from '../content/HowToUse';
import { ingredients, Ingredients } from '../content/Ingredients';
import { tabsWidget, TabsWidget } from '../content/TabsWidget';
import { walletNudge, WalletNudge } from '../content/WalletNudge';

export const IngredientsContainer = createContainer(
  { identifier: 'INGREDIENTS', data: ingredients, context: ['category', 'index'] },
  ({ data, dynamicState }) => <Ingredients {...data} dynamicState={dynamicState} />,
);

export const TabsWidgetContainer = createContainer({ identifier: 'TABS_WIDGET', data: tabsWidget }, ({ data }) => (
  <TabsWidget {...data} />
));

/**
 * Either part is enough: a note with a picture and no text is shown, one with neither is not.
 */
export const HowToUseContainer = createContainer(
  { identifier: 'HOW_TO_USE', data: howToUse, shows: ({ data }) => Boolean(data.text || data.image) },
  ({ data }) => <HowToUse data={data} />,
);

/**
 * The entry calls its certificates list while the view expects data, so they are taken out and
 * renamed; the other fields pass through as they are.
 */
export const CertificationsContainer = createContainer(
  { identifier: 'CERTIFICATIONS', data: certifications, shows: ({ data }) => data.shouldShow && data.list.length > 0 },
  ({ data: { list, ...settings } }) => <Certifications {...settings} data={list} />,
);

export const WalletNudgeContainer = createContainer(
  {
    identifier: 'WALLET_NUDGE',
    data: walletNudge,
    actions: ['onWalletNudgePress'],
    // Decided here, ahead of the render function, from the flag in the data.
    shows: ({ data }) => data.shouldShow,
  },
  ({ data, actions }) => <WalletNudge {...data} actions={actions} />,
);

export const HomePageNameContainer = createContainer(
  { identifier: 'HOME_PAGE_NAME', isFlat: true, data: homePageName },
  ({ data }) => <HomePageName {...data} />,
);
