/*
 * Checks that given texts win over the default ones, and that a press calls the action without
 * arguments.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import DoctorPrescriptionCard from '.';

test('what the prescription leaves out has a text of its own', async () => {
  const onViewPrescriptionClick = jest.fn();
  // The casts let in values that the types forbid: null must give way to the default heading, and
  // React cannot render an object as a child.
  const state = { name: 'Dr. Rao', diagnosisHeading: 'Finding', heading: null as never, qualification: {} as never };
  await render(<DoctorPrescriptionCard state={state} actions={{ onViewPrescriptionClick }} />);
  for (const text of ['Dr. Rao', 'Finding', 'Your personalized regime sent by']) {
    expect(screen.getByText(text)).toBeVisible();
  }
  await fireEvent.press(screen.getByText('View complete prescription'));
  expect(onViewPrescriptionClick).toHaveBeenCalledWith();
});
