import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { firstTimeUserProgress, repeatUserProgress } from '@/stores/checkout';

import { ProgressSteps } from '.';

test.each([
  [firstTimeUserProgress, 1, [true, true, false]],
  [repeatUserProgress, 2, [true, true]],
  [repeatUserProgress, 1, [true, false]],
])('steps are filled up to the active one, which is told by its id (%#)', async (steps, activeStep, filled) => {
  await render(<ProgressSteps steps={steps} activeStep={activeStep} />);
  const boxes = screen.getAllByRole('button');
  expect(boxes.map(({ props }) => 'backgroundColor' in StyleSheet.flatten(props.style))).toEqual(filled);
});

test('the cart’s step leads back, any other on', async () => {
  const [back, on] = [jest.fn(), jest.fn()];
  await render(
    <ProgressSteps steps={repeatUserProgress} actions={{ onStepClick: back }} navigateToCheckoutAddress={on} />,
  );
  await fireEvent.press(screen.getByLabelText('Step 2: Payment'));
  expect([back.mock.calls.length, on.mock.calls.length]).toEqual([0, 1]);
  await fireEvent.press(screen.getByLabelText('Step 1: Cart'));
  expect([back.mock.calls.length, on.mock.calls.length]).toEqual([1, 1]);
});
