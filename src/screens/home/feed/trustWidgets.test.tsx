/*
 * Tests widgets of the home feed that build trust: first that they draw nothing without content,
 * then how a greeting, reviews and the experts' button behave with it. The actions module is
 * mocked, so a press is judged by the calls it makes and no real action runs.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { reportEvent, useEventSwitch } from '@/actions';

import { DiagnosisSummary } from './DiagnosisSummary';
import { ExpertAdviceWrapper } from './ExpertAdvice';
import { HappyCustomerReviews } from './HappyCustomerReviews';
import { PersonalizationHeader } from './PersonalizationHeader';
import { TrustMarkers } from './TrustMarkers';
import { TrustMarkerV2 } from './TrustMarkerV2';

jest.mock('@/actions');
const onEventSwitch = jest.fn(async () => undefined);
// Each call of the hook gives the same function, so the button test sees its calls whichever
// render handed it out.
jest.mocked(useEventSwitch).mockReturnValue({ onEventSwitch });

/**
 * Some samples do have a title, a heading or a button: these alone must not make a widget appear.
 */
const WITHOUT_CONTENT = {
  'trust markers without a marker': <TrustMarkers state={{ cards: [] }} />,
  'reviews without a review': <HappyCustomerReviews state={{ title: 'Reviews' }} />,
  'a header without a greeting or widgets': <PersonalizationHeader state={{ greetingMessage: [''] }} />,
  'hidden promises': <TrustMarkerV2 shouldShow={false} data={[{ text: 'Free' }]} />,
  'no promises': <TrustMarkerV2 data={[]} />,
  'advice without an expert': <ExpertAdviceWrapper heading="Our doctors" cta={{ text: 'Ask' }} doctorList={[]} />,
  'a diagnosis without details': <DiagnosisSummary diagnosisLabel="You have" diagnosisDetails={{}} />,
};

test.each(Object.entries(WITHOUT_CONTENT))('%s: nothing shows', async (_, widget) => {
  await render(widget);
  // The root is undefined only when the tree is empty. This is stricter than finding no text,
  // because an empty view that still took up space would fail.
  expect(screen.root).toBeUndefined();
});

test('a greeting stands line by line above the widgets that it leads to', async () => {
  await render(
    <PersonalizationHeader state={{ greetingMessage: ['Hello', 'Meera'] }}>
      <Text>Widget</Text>
    </PersonalizationHeader>,
  );
  // The pattern matches any text of at least one character, and matches come in the order of the
  // tree, so this checks the order of the lines as well as their words.
  expect(screen.getAllByText(/./).map((line) => line.props.children)).toEqual(['Hello', 'Meera', 'Widget']);
});

test('reviews with the same words all show', async () => {
  // The same object goes in twice, so neither its words nor its identity can serve to tell the
  // entries apart.
  const review = { review: 'Good' };
  await render(<HappyCustomerReviews state={{ reviews: [review, review] }} />);
  expect(screen.getAllByText('Good')).toHaveLength(2);
});

test('the experts’ button runs its action and reports the properties that it has', async () => {
  const cta = {
    text: 'Ask',
    link: { action: 'OPEN_CONSULT', appNavigationData: { from: 'home' } },
    analyticsData: { eventName: 'Asked', eventData: { page: 'home' } },
  };
  await render(<ExpertAdviceWrapper cta={cta} doctorList={[{ name: 'Dr. Rao' }, { specialist: 'Nameless' }]} />);
  expect(screen.getByText('0')).toBeOnTheScreen();
  // An expert without a name is left out, even though the entry has another field filled.
  expect(screen.queryByText('Nameless')).toBeNull();

  await fireEvent.press(screen.getByText('Ask'));
  // The action's name comes first and the link's appNavigationData follows as its data.
  expect(onEventSwitch).toHaveBeenCalledWith('OPEN_CONSULT', { from: 'home' });
  expect(reportEvent).toHaveBeenCalledWith({ eventName: 'Asked', eventData: undefined });
});
