/*
 * Gives five card widgets props in which something is wrong and fails if rendering one of them
 * throws. Each entry of VIEWS is an element with good props; spoil derives variants from these for
 * each value in WRONG, and cloneElement puts them on the same component. Errors are gathered
 * instead of ending the test, so one run shows them all.
 */
import { render } from '@testing-library/react-native';
import { spoil, WRONG } from '@testing/spoil';
import { isPlainObject } from 'es-toolkit';
import { cloneElement, type ReactElement } from 'react';

import CardSlider from '@/widgets/common/CardSlider';
import { CoachCardRenderItem } from '@/widgets/common/CoachCardCarousel';
import DoctorPrescriptionCard from '@/widgets/common/DoctorPrescriptionCard';
import ProgressTrackerCard from '@/widgets/common/ProgressTrackerCard';

import { RestockProductList } from './RestockProductList';

const image = 'https://images.example.com/a.png';
const colors = { default: '#000000', delayed: '#000000', complete: '#000000' };
/**
 * Serves four samples in three forms: inside a list, as a field of its own, and spread into a
 * product. A change here reaches all of them.
 */
const firstAction = { action: 'APP_NAV', actionData: { path: 'Shop' }, analyticsData: { eventName: 'Pressed' } };

/**
 * The key becomes the name of the test. Typing the props as plain objects lets the test spread
 * them, whichever component they belong to.
 */
const VIEWS: Record<string, ReactElement<object>> = {
  CardSlider: (
    <CardSlider
      id="help"
      layout={{ type: 'FLUID', verticalSpacing: { top: 'MINUTE' } }}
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
  RestockProductList: (
    <RestockProductList
      title="Running low"
      config={{ titleStyles: { margin: 1 }, progressBarContainer: { margin: 1 }, buttonTextStyles: { margin: 1 } }}
      list={[
        { ...firstAction, id: 1, image, progressBar: { type: 'static', value: 9 }, timeLeft: 6, buttonText: 'Add' },
      ]}
    />
  ),
};

test.each(Object.entries(VIEWS))('%s shows whatever a page sends', async (_, view) => {
  const refused: unknown[] = [];
  // Only plain objects can serve as props, so other results are dropped. cloneElement lays a
  // variant over the good props: a prop that the variant lacks keeps its good value, and one that
  // it holds with a wrong value is replaced.
  for (const props of WRONG.flatMap((wrong) => spoil({ ...view.props }, wrong).filter(isPlainObject))) {
    await render(cloneElement(view, props)).catch((error) => refused.push(error));
  }
  // Comparing with an empty list prints the errors themselves on failure, not just their number.
  expect(refused).toEqual([]);
});
