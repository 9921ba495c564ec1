import { act, render, renderHook, screen } from '@testing-library/react-native';

import { useEventSwitch } from '@/actions';
import { useUploadImages } from '@/shared/assessment/useUploadImages';
import type { FutureAppointment } from '@/stores/appointments';

import { IACountDownTimer } from './IACountDownTimer';
import { getColorBasedOnScore } from './scoreCardState';
import { useReportCards } from './useReportCards';

jest.mock('@/actions');
jest.mock('@/navigation/hooks', () => ({ useReelsTestimonial: () => ({}) }));
jest.mock('@/shared/assessment/useUploadImages', () => ({ useUploadImages: jest.fn() }));

const upload = { onSubmit: jest.fn(), setUploadedImages: jest.fn() };
const BOOKED = { scheduledAppointAvailable: true, appointmentDetails: { date: '12 March', time: '10:00' } };

async function cardsFor(appointment?: FutureAppointment) {
  jest.mocked(useEventSwitch).mockReturnValue({ onEventSwitch: jest.fn() });
  jest.mocked(useUploadImages).mockReturnValue({ state: {}, actions: upload } as never);
  const onBook = jest.fn();
  const { result } = await renderHook(() =>
    useReportCards({ reportData: {}, appointment, onBook, onUploaded: jest.fn() }),
  );
  return { result, onBook };
}

test.each([
  ['BOOK', undefined, false],
  ['BOOK', { ...BOOKED, appointmentDetails: { date: '', time: '' } }, true],
  ['SCHEDULED', BOOKED, true],
  ['IA', { ...BOOKED, type: 'IA' }, true],
])('the button of a "%s" card opens the booking sheet or the details', async (variant, appointment, showModal) => {
  const { result, onBook } = await cardsFor(appointment);
  await act(async () => result.current[1].onScoreCardCTAClick());
  expect(result.current[0].scoreCardProps.state).toMatchObject({ variant, showModal });
  expect(onBook).toHaveBeenCalledTimes(showModal ? 0 : 1);
});

test('the details give way to the upload, which closes once its photos are on their way', async () => {
  const { result } = await cardsFor(BOOKED);
  await act(async () => result.current[1].onScoreCardCTAClick());
  await act(async () => result.current[1].onUploadImageClick());
  expect(result.current[0]).toMatchObject({ showModalState: false, showImageUploadModalState: true });
  await act(async () => result.current[1].onImagesSubmitButtonPressed());
  expect(upload.onSubmit).toHaveBeenCalledTimes(1);
  expect(upload.setUploadedImages).toHaveBeenCalledWith([]);
  expect(result.current[0].currentModalState).toBeUndefined();
});

test.each([
  ['red', [0, 50]],
  ['orange', [51, 75]],
  ['green', [76, 100]],
  ['pink', [-1, 50.5, 101]],
])('the dial is %s for %j', (color, scores) => {
  expect(new Set(scores.map(getColorBasedOnScore))).toEqual(new Set([color]));
});

test('the count-down runs from five minutes, and stays at zero', async () => {
  jest.useFakeTimers();
  await render(<IACountDownTimer />);
  for (const [seconds, shown] of [
    [0, '05: 00'],
    [1, '04: 59'],
    [310, '00: 00'],
  ] as const) {
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    expect(screen.getByText(shown)).toBeTruthy();
  }
  jest.useRealTimers();
});
