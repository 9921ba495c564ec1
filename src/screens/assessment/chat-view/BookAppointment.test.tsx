/*
 * Mounts the slot step on the real booking sheet store with a fake back end, and checks that the
 * retry button depends on a failed request and not on an absence of slots.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';

import { useGenericAppointmentBottomSheet } from '@/stores/appointments';

import { BookAppointment } from './BookAppointment';

function SlotStep() {
  const [state, actions] = useGenericAppointmentBottomSheet();
  return <BookAppointment state={state} actions={actions} />;
}

test('the slot step asks again only after a request that has failed', async () => {
  const dates = [{ id: 'Mon', times: [{ time: 'Morning', data: { slots: [{ data: '10:00' }] } }] }];
  // A successful answer without any doctor: the date is unavailable, but asking again is not
  // offered.
  const full = { data: { selectDoctor: { data: [] } } };
  const offer = { data: { selectDoctor: { data: [{}, { selectAvailable: { data: [{}, { data: dates }] } }] } } };
  let answer = Response.json(full);
  connectCore({ fetch: async () => answer });
  await render(<SlotStep />);
  await screen.findByLabelText('Date: Not Available');
  expect(screen.queryByText('Try again')).toBeNull();
  await screen.unmount();

  // A response body can be read only once, so each request gets a `Response` of its own, set
  // before it is sent.
  answer = new Response('', { status: 503 });
  await render(<SlotStep />);
  const retry = await screen.findByText('Try again');
  screen.getByLabelText('Date: Not Available');
  // Replaced before the press, because the press sends the next request.
  answer = Response.json(offer);
  await fireEvent.press(retry);
  await screen.findByText('10:00');
  expect(screen.queryByText('Try again')).toBeNull();
});
