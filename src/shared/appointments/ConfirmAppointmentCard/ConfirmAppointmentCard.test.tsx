import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ConfirmAppointmentCard } from '.';

const details = {
  appointmentReference: 'Hair consultation',
  appointmentDate: '14 March 2025',
  appointmentTime: '5:30 PM',
  mode: 'video call',
  edit: true,
};
const press = (text: string) => fireEvent.press(screen.getByText(text));
const isMenuOpen = () => screen.queryByTestId('EDIT_DROPDOWN') !== null;

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('the menu closes by a tap beside it, and by itself after five seconds of its own', async () => {
  await render(<ConfirmAppointmentCard state={{ details }} />);
  await press('Edit');
  await act(() => jest.advanceTimersByTime(4000));
  await press('Hair consultation');
  expect(isMenuOpen()).toBe(false);

  await press('Edit');
  await act(() => jest.advanceTimersByTime(4999));
  expect(isMenuOpen()).toBe(true);
  await act(() => jest.advanceTimersByTime(1));
  expect(isMenuOpen()).toBe(false);
});

test('another time leaves the menu open, a cancellation closes it', async () => {
  const actions = { handleRescheduleAppointment: jest.fn(), handleCancelAppointment: jest.fn() };
  await render(<ConfirmAppointmentCard state={{ details, showLoader: true }} actions={actions} />);
  await press('Edit');
  await press('Reschedule Appointment');
  expect([isMenuOpen(), actions.handleRescheduleAppointment.mock.calls.length]).toEqual([true, 1]);
  await press('Cancel');
  expect([isMenuOpen(), actions.handleCancelAppointment.mock.calls.length]).toEqual([false, 1]);
});

test.each(['O', 'o'])('an appointment that came with an order ("%s") can only be moved', async (source) => {
  await render(<ConfirmAppointmentCard state={{ details: { ...details, source } }} />);
  await press('Edit');
  expect(screen.getByText('Reschedule Appointment')).toBeOnTheScreen();
  expect(screen.queryByText('Cancel')).toBeNull();
});

test('it shows what it is given, and no more', async () => {
  const handleUploadImagePress = jest.fn();
  const { rerender } = await render(
    <ConfirmAppointmentCard
      state={{
        details: { ...details, mode: undefined, edit: false },
        cta: { text: 'Upload photos', showAudioCallIcon: true },
        header: { subtitle: 'See you soon' },
      }}
      actions={{ handleUploadImagePress }}
    />,
  );
  await press('Upload photos');
  expect(handleUploadImagePress).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('CONFIRM_APPOINTMENT_HEADER')).toHaveTextContent('See you soon');
  expect(screen.getByText('audio call')).toBeOnTheScreen();
  expect(screen.queryByText('Edit')).toBeNull();

  await rerender(<ConfirmAppointmentCard state={{ details, cta: null, header: {} }} />);
  expect(screen.queryByTestId('CONFIRM_APPOINTMENT_HEADER')).toBeNull();
  expect(screen.queryByText('video call')).toBeNull();
});
