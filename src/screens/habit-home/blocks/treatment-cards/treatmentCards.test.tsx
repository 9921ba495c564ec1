/*
 * Renders the four treatment cards with small pieces of data and checks what reaches the screen.
 * The tables cover presses, the wording of the bar, the parts of the milestone strip and the
 * colours of the day segments. A last table feeds a sample of each card to `faultsWhenSpoilt` and
 * expects no faults back. The constants at the top are shared between the tests.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { faultsWhenSpoilt } from '@testing/spoil';
import { StyleSheet } from 'react-native';

import { TreatmentDays, TreatmentEfficacy, TreatmentMilestones, TreatmentProgress } from '.';

const image = 'https://images.example/a.png';
const containerActions = [{ action: 'OPEN_CART' }];
const containerStyles = { width: 300, backgroundColor: '#FFFFFF', marginTop: 2 };
/**
 * `image`, the styles and the actions are shared objects, so the press test can compare the
 * handler's argument with the same `containerActions`.
 */
const card = { widgetHeading: 'Above', heading: 'Heading', text: 'Text', image, containerStyles, containerActions };
const progressBar = { type: 'static', value: 62, barColor: '#111111', config: { frontOfBar: { height: 4 } } };

// Three presses must give two calls: the heading above the card adds none, while the card's
// heading and the button add one each. A second call from the button's press, by way of the card
// around it, would make the list too long.
test('the efficacy card and its button each run the actions once, the heading above it none', async () => {
  const onContainerClick = jest.fn();
  await render(<TreatmentEfficacy {...card} cta={{ label: 'Go' }} actions={{ onContainerClick }} />);
  for (const text of ['Above', 'Heading', 'Go']) await fireEvent.press(screen.getByText(text));
  expect(onContainerClick.mock.calls).toEqual([[containerActions], [containerActions]]);
});

// A missing bar reads as 0, and the unit is added only if the data has one: 40 stays '40', while
// 62 with '%' reads '62%'.
test.each([
  [undefined, '0'],
  [{ value: 40 }, '40'],
  [{ value: 62, unit: '%' }, '62%'],
])('the bar %j reads %s', async (bar, text) => {
  await render(<TreatmentEfficacy progressBar={bar} />);
  expect(screen.getByTestId('treatmentComplaianceEfficacyCardProgressPercentage')).toHaveTextContent(text);
});

// The list follows the order on screen. Later milestones show unless the data says there are none,
// earlier ones only when it says there are. A completed strip needs a `lottieUrl` as well before
// 'milestone-reached' appears.
test.each([
  [undefined, ['later-milestones']],
  [{ doesPreviousMilestonesExist: true, doesMoreMilestonesExist: false }, ['earlier-milestones']],
  [{ isCompleted: true, lottieUrl: image }, ['milestone-reached', 'later-milestones']],
  [{ isCompleted: true }, ['later-milestones']],
])('the strip %j has %j', async (milestones, parts) => {
  await render(<TreatmentMilestones milestones={milestones} />);
  expect(screen.getAllByTestId(/milestone/).map(({ props }) => props.testID)).toEqual(parts);
});

// Completed days beyond the total fill just the segments there are: 9 of 2 gives two. Without a
// total there is no segment, which is why the query must be one that accepts none.
test.each([
  [3, 5, [true, true, true, false, false]],
  [9, 2, [true, true]],
  [1, undefined, []],
])('%s of %s days', async (completed, noOfMilestones, filled) => {
  await render(<TreatmentDays completed={completed} noOfMilestones={noOfMilestones} />);
  const colours = screen
    .queryAllByTestId('segment')
    .map(({ props }) => StyleSheet.flatten(props.style).backgroundColor);
  // Compares with the first segment, so a row has to have at least one completed day: with 0
  // completed all segments would match and read as true.
  expect(colours.map((colour) => colour === colours[0])).toEqual(filled);
});

test.each([
  ['efficacy', <TreatmentEfficacy key="" {...card} progressBar={progressBar} errorText="Late" cta={{ label: 'Go' }} />],
  ['milestones', <TreatmentMilestones key="" pillText="New" milestones={{ endMilestone: 'End', lottieUrl: image }} />],
  ['days', <TreatmentDays key="" icon={image} heading="Week" completed={1} noOfMilestones={2} />],
  ['progress', <TreatmentProgress key="" value={5} maxValue={9} unit="" containerStyles={containerStyles} />],
])('the %s card stands spoilt data', async (_, sample) => {
  expect(await faultsWhenSpoilt(sample)).toEqual([]);
});
