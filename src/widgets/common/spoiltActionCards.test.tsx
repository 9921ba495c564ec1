/*
 * Gives each card a filled-in example and expects faultsWhenSpoilt to find nothing to report about
 * it. The small records at the top are shared between the examples, and VIEWS turns each example
 * into a test of its own. The test body knows nothing of the single cards, so another one is
 * covered by adding an entry to VIEWS.
 */
import { faultsWhenSpoilt } from '@testing/spoil';
import type { ReactElement } from 'react';

import { BottomIslandV2Carousel } from './BottomIslandV2';
import CardSlider from './CardSlider';
import { CoachCardRenderItem } from './CoachCardCarousel';
import DoctorPrescriptionCard from './DoctorPrescriptionCard';
import ProgressTrackerCard from './ProgressTrackerCard';

const image = 'https://images.example.com/a.png';
/**
 * The tracker's background and its line are coloured by the same three keys, so one record serves
 * for both.
 */
const colors = { default: '#000000', delayed: '#000000', complete: '#000000' };
const firstAction = { action: 'APP_NAV', actionData: { path: 'Shop' }, analyticsData: { eventName: 'Pressed' } };

/**
 * It is passed twice in the carousel's list, which therefore has more than one entry and also a
 * repeated id.
 */
const island = {
  id: 1,
  widget: {
    image,
    title: 'Cart',
    subtitle: 'Waiting',
    bgColor: '#FFFFFF',
    button: { text: 'Open', ctaAction: { action: 'OPEN' }, bgColor: '#FFFFFF' },
    closeIcon: { icon: image },
  },
};

const VIEWS: Record<string, ReactElement<object>> = {
  BottomIslandV2Carousel: <BottomIslandV2Carousel list={[island, island]} />,
  CardSlider: (
    <CardSlider
      id="help"
      layout={{ type: 'FLUID', verticalSpacing: { top: 'MINUTE' }, backgroundColor: '#FFFFFF', backgroundImage: image }}
      header={{ title: 'Help' }}
      footer={{ title: 'More' }}
      widgetData={{ items: [{ icon: image, actions: [firstAction] }], noOfSlides: 2, cardsAlign: 'top' }}
    />
  ),
  CoachCardRenderItem: (
    <CoachCardRenderItem
      index={0}
      header={{ image, status: 'Coach', cardStatus: { image, text: 'Online', bgColor: '#000000' } }}
      body={{ icon: image, text: 'Drink', banner: { text: 'Now', color: '#000000' } }}
      footer={{ cta: { label: 'Chat', isEnabled: true, bgColor: '#000000', firstAction } }}
    />
  ),
  DoctorPrescriptionCard: <DoctorPrescriptionCard state={{ image, starIcon: image, name: 'Dr. Rao', heading: 'By' }} />,
  ProgressTrackerCard: (
    <ProgressTrackerCard
      data={{
        titleSection: { title: 'Order', subTitle: 'Late' },
        progressStages: [{ id: 1, title: 'Placed', isComplete: true }, { title: 'Sent' }],
        styleColors: { bgColor: colors, lineColor: colors },
        progressIcon: { default: image },
        footerSection: { title: 'On', button: { label: 'Track', isEnable: true, color: '#000000' } },
        firstAction,
      }}
    />
  ),
};

test.each(Object.entries(VIEWS))('%s shows whatever a page sends', async (_, view) => {
  // Comparing with an empty list, not just its length, makes a failure print the faults
  // themselves.
  expect(await faultsWhenSpoilt(view)).toEqual([]);
});
