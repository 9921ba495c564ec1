/*
 * Feeds the container a series of back-end percentages and task progress, and checks the label and
 * the filled width after each render.
 */
import { render, screen } from '@testing-library/react-native';

import { GoalProgressBarContainer } from '.';

test('the bar rises with the tasks, never falls back, and follows the back end', async () => {
  const seen: unknown[] = [];
  async function show(completePercentage: unknown, progressValue?: number) {
    const data = { title: 'Water', completePercentage: completePercentage as number };
    const page = <GoalProgressBarContainer data={data} dynamicState={{ tasksProgress: { progressValue } }} />;
    await (seen.length > 0 ? screen.rerender(page) : render(page));
    const { 'aria-valuenow': filled } = screen.getByRole('progressbar').props;
    // Label and fill are noted side by side because they part ways above 100.
    seen.push([screen.getByTestId('goalPorgressPercentage').props.children, filled]);
  }
  await show(40);
  await show(40, 40);
  await show(40, 70);
  // Progress drops from 70 to 30, yet 70 stays, as the highest value reached is remembered.
  await show(40, 30);
  // Here the back end's 80 beats the remembered 70.
  await show(80, 30);
  // A number that comes as text counts, too: the label reads 130.5%, while the fill stops at 100.
  await show('130.5', 0);
  expect(seen).toEqual([
    ['40%', 40],
    ['40%', 40],
    ['70%', 70],
    ['70%', 70],
    ['80%', 80],
    ['130.5%', 100],
  ]);
});

test('a goal that is yet to be begun shows without a title of its own, and rises', async () => {
  const data = { completePercentage: 0 };
  await render(<GoalProgressBarContainer data={data} />);
  expect(screen.getByText('0%')).toBeVisible();
  await screen.rerender(
    <GoalProgressBarContainer data={data} dynamicState={{ tasksProgress: { progressValue: 25 } }} />,
  );
  expect(screen.getByText('25%')).toBeVisible();
});
