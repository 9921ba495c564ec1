import { fireEvent, render, screen } from '@testing-library/react-native';

import { CircularProgressHeader } from '.';

const onProgressClick = jest.fn();
const header = (pendingTask: number, progressValue: number) => (
  <CircularProgressHeader
    {...{ subText: 'Begin', tasksCompletedText: 'All done', value: 20, unit: '%', showProgressIndicator: true }}
    action="TO_TASKS"
    success={{ action: 'TO_REWARD' }}
    actions={{ onProgressClick }}
    dynamicState={{ tasksProgress: { pendingTask, progressValue } }}
  />
);

test('follows the day’s counts, and shows the loaded value again when they are reset', async () => {
  await render(header(0, 0));
  for (const [counts, line, ring, action] of [
    [[3, 40], '3 tasks pending', '40%', 'TO_TASKS'],
    [[0, 100], 'All done', '100%', 'TO_REWARD'],
    [[0, 0], 'Begin', '20%', 'TO_TASKS'],
  ] as const) {
    await screen.rerender(header(counts[0], counts[1]));
    expect(screen.getByText(ring)).toBeTruthy();
    await fireEvent.press(screen.getByText(line));
    expect(onProgressClick).toHaveBeenLastCalledWith({ onClickEventData: { action } });
  }
});
