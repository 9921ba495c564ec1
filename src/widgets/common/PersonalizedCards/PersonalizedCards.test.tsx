/*
 * Tests the personalized cards from the outside: what a press runs and reports, when a view is
 * reported, which rows and lines the result card draws, how far the ring is filled and which
 * colours are used. Most tests pass mocked actions or none. The one for the wrapper installs an
 * action in the real table and reads the events that come out.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { StyleSheet } from 'react-native';

import { installActions } from '@/actions/actionTable';

import { FeelingConfused, PersonalizedCardOne, PersonalizedCardOneWrapper, PersonalizedCardTwo } from '.';
import { PercentageBar } from './PercentageBar';

const actionParams = { actionName: 'APP_NAV', params: { path: 'Shop' } };
const cta = { label: 'Go on', actionParams };
/**
 * Made anew for each test, so the counts of calls start at zero.
 */
const createActions = () => ({
  onGenericAction: jest.fn(),
  onPersonalizedCardClick: jest.fn(),
  onPersonalizedComponentView: jest.fn(),
});

test.each([
  [FeelingConfused, 'Feeling Confused'],
  [PersonalizedCardOne, ''],
  [PersonalizedCardTwo, ''],
])('a press on the button of %p runs its action, then is reported', async (Card, from) => {
  const actions = createActions();
  // This state has no from, which is why no view is reported below.
  const { rerender } = await render(<Card state={{ cta }} actions={actions} />);
  await fireEvent.press(screen.getByText('Go on'));
  expect(actions.onGenericAction).toHaveBeenCalledWith(actionParams);
  expect(actions.onPersonalizedCardClick).toHaveBeenCalledWith({ from });
  expect(actions.onPersonalizedComponentView).not.toHaveBeenCalled();
  // Jest numbers calls across all mocks, so the numbers of two different mocks can be compared.
  const [ran] = actions.onGenericAction.mock.invocationCallOrder;
  expect(ran).toBeLessThan(actions.onPersonalizedCardClick.mock.invocationCallOrder[0]!);

  // Without a cta the button has no label and is found by its role. The action's count stays at
  // one, yet the press is reported.
  await rerender(<Card state={{ from: 'Quiz' }} actions={actions} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(actions.onGenericAction).toHaveBeenCalledTimes(1);
  expect(actions.onPersonalizedCardClick).toHaveBeenLastCalledWith({ from: 'Quiz' });
});

test.each([PersonalizedCardOne, PersonalizedCardTwo])(
  '%p reports that it was seen once, as it was then',
  async (Card) => {
    const actions = createActions();
    const { rerender } = await render(<Card state={{ cta, from: 'Quiz', productIds: ['ZV1'] }} actions={actions} />);
    // Differs in from and diagnosis, so a report tied to changes of the state would show up as a
    // second call.
    await rerender(<Card state={{ cta, from: 'Result', diagnosis: 'Dandruff' }} actions={actions} />);
    expect(actions.onPersonalizedComponentView.mock.calls).toEqual([
      [{ from: 'Quiz', diagnosis: '', productIds: ['ZV1'] }],
    ]);
  },
);

test('the result card divides its rows, passes over unknown ones and rates doctors who have a rating', async () => {
  const cardDataSections = [
    { type: 'DOCTOR', text: [{ label: 'Dr. <b>Rao</b>' }], rating: '4.5' },
    { type: 'RESULT_PERCENTAGE', percentage: '72%' },
    { type: 'DOCTOR', text: [{ label: 'Dr. Sethi' }] },
    { type: 'HOROSCOPE', text: [{ label: 'Lucky day' }] },
  ];
  // Counts the rows that have a dividing line. Row styles are arrays and have to be flattened
  // before the width can be read.
  const linesBelow = () =>
    screen.root!.queryAll(({ props }) => StyleSheet.flatten(props.style)?.borderBottomWidth === 1).length;

  const { rerender } = await render(<PersonalizedCardTwo state={{ cardDataSections }} />);
  // The unknown section draws nothing but still counts as the last, so all three rows before it
  // are divided.
  expect(linesBelow()).toBe(3);
  expect(screen.getByText('Dr. Rao')).toBeOnTheScreen();
  expect(screen.getByText('72%')).toBeOnTheScreen();
  // Finds the one rating, "4.5". The percent sign keeps "72%" out of the match.
  expect(screen.getAllByText(/^[\d.]+$/)).toHaveLength(1);
  expect(screen.queryByText('Lucky day')).toBeNull();

  await rerender(<PersonalizedCardTwo state={{ cardDataSections: cardDataSections.slice(0, 3) }} />);
  // Now the second doctor is the last one and has no line.
  expect(linesBelow()).toBe(2);
});

// The ring's length is half of 125 times pi, rounded up to 197. At 25 percent three quarters stay
// open, 147.75 or about 148; "72.9" counts as 72 and leaves 55. The string "0" draws an empty
// ring, while the number 0 and an empty string draw none.
test.each([
  [{ percentage: '100%' }, 0],
  [{ percentage: 25 }, 148],
  [{ percentage: '72.9' }, 55],
  [{ percentage: '0' }, 197],
  [{ percentage: 'most' }, 197],
  [{ percentage: 0 }, undefined],
  [{ percentage: '' }, undefined],
  [{}, undefined],
])('a ring of %j leaves %p of its 197 units open', async (props, open) => {
  await render(<PercentageBar size={125} {...props} />);
  // Only the filled arc has a dash array, so the plain circle under it isn't found. No match means
  // that nothing was drawn.
  const [arc] = screen.container.queryAll(({ props: { strokeDasharray } }) => strokeDasharray?.[0] === 197);
  expect(arc && Math.round(arc.props.strokeDashoffset ?? 0)).toBe(open);
});

test('on a page of the shop a card acts and reports by itself, also while its last action runs', async () => {
  // Never settles, so the action is still under way at the second press.
  const open = jest.fn(() => new Promise(() => undefined));
  installActions({ APP_NAV: open });
  const { rerender } = await render(<PersonalizedCardOneWrapper />);
  expect(screen.root).toBeUndefined();

  await rerender(<PersonalizedCardOneWrapper widgetData={{ state: { cta, from: 'Quiz' } }} page={{}} />);
  await fireEvent.press(screen.getByText('Go on'));
  await fireEvent.press(screen.getByText('Go on'));
  // The second press starts no second run, but both presses are reported below.
  expect(open.mock.calls).toEqual([[actionParams.params, expect.anything()]]);
  expect(screen.container.queryAll(({ type }) => type === 'ActivityIndicator')).toEqual([]);
  const click = ['Personalized Card Clicked', { 'Card Name': 'Quiz', 'Entry Point': 'Shop', Source: 'Quiz' }];
  expect(await takeEvents()).toEqual([
    ['Recommendations Viewed', { Type: 'Quiz', Diagnosis: '', 'Product Ids': [], Page: 'Shop' }],
    click,
    click,
  ]);
});

test('a card without colours can be read on the brand’s own', async () => {
  const state = { title: 'Your plan', steps: [{ label: 'Serum' }], cta };
  // Reads the colours as drawn, for the title and then for the step.
  const colours = () =>
    ['Your plan', 'Serum'].map((text) => StyleSheet.flatten(screen.getByText(text).props.style).color);
  const { rerender } = await render(<PersonalizedCardOne state={state} />);
  expect(colours()).toEqual(['#FFFFFF', '#FFFFFF']);
  await rerender(<PersonalizedCardOne state={{ ...state, backgroundColor: '#F2F2E8' }} />);
  expect(colours()).not.toContain('#FFFFFF');
});
