import { fireEvent, render, screen } from '@testing-library/react-native';
import { faultsWhenSpoilt } from '@testing/spoil';

import { LogButton } from '../pages/LogButton';
import { Locker } from './locker-card';
import { ShowMoreRow } from './ShowMoreRow';
import { HabitDailyThought, HabitUserTaskRecordGrid } from './user-pieces';

const image = 'https://images.example/a.png';
const row = (text: string) => ({
  id: text,
  title: { text, color: '#111111' },
  amount: { text: '₹5', variant: 'x-small' },
});
const header = { ...row('This week'), isHeader: true, images: { arrowUp: image, arrowDown: image } };
const locker = (
  <Locker
    title={{ text: 'Locker', image }}
    subTitle={{ text: 'So far' }}
    stylesConfig={{ marginTop: 2 }}
    data={[{ id: '1', header, data: [row('Tasks')] }, { data: [row('Boosts')] }]}
  />
);
const tiles = (count: number) => Array.from({ length: count }, (_, place) => ({ label: `Tile ${place}` }));

test('a header folds its own group away and brings it back', async () => {
  await render(locker);
  await fireEvent.press(screen.getByRole('button', { expanded: true }));
  expect(screen.queryByText('Tasks')).toBeNull();
  expect(screen.getByText('Boosts')).toBeVisible();
  await fireEvent.press(screen.getByRole('button', { expanded: false }));
  expect(screen.getByText('Tasks')).toBeVisible();
});

test.each([
  [undefined, 3, [156, 156, 156], [16, 0, 16]],
  [5, 4, [104, 104, 104, 104], [8, 8, 0, 8]],
  [0, 2, [156, 156], [16, 0]],
  [3, 1, [328], [8]],
])('%s columns of %s tiles', async (noOfColumns, count, widths, gaps) => {
  await render(<HabitUserTaskRecordGrid noOfColumns={noOfColumns} userTaskRecord={tiles(count)} />);
  const cells = screen.getAllByText(/^Tile/).map((label) => label.parent!.parent!.props.style[0]);
  expect([cells.map(({ width }) => width), cells.map(({ marginRight }) => marginRight)]).toEqual([widths, gaps]);
});

test('a log button that its page disabled works once the page enables it', async () => {
  const buttonClick = jest.fn();
  const button = (isEnabled: boolean) => <LogButton text="View logs" isEnabled={isEnabled} actions={{ buttonClick }} />;
  await render(button(false));
  await fireEvent.press(screen.getByText('View logs'));
  await screen.rerender(button(true));
  await fireEvent.press(screen.getByText('View logs'));
  expect(buttonClick.mock.calls).toEqual([[]]);
});

test.each([
  ['locker card', locker],
  ['thought', <HabitDailyThought key="" title="Today" description="Go on" />],
  [
    'records',
    <HabitUserTaskRecordGrid
      key=""
      noOfColumns={2}
      config={{ marginTop: 8 }}
      userTaskRecord={[{ id: '1', label: 'Streak', record: '2', taskRecord: 'days', config: { opacity: 1 } }]}
    />,
  ],
  ['log button', <LogButton key="" text="Log" image={image} nativeId="log" config={{ textStyles: { opacity: 1 } }} />],
  ['heading row', <ShowMoreRow key="" startText="Week" endText="All" image={image} nativeIds={{ endText: 'all' }} />],
])('the %s bears spoilt data', async (_, sample) => {
  expect(await faultsWhenSpoilt(sample)).toEqual([]);
});
