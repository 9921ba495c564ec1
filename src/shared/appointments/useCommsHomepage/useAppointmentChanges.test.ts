import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';

import { useAppointmentChanges } from './useAppointmentChanges';

const dates = [{ id: 'Mon', times: [{ time: 'Morning', data: { slots: [{ data: '10:00' }] } }] }];
const offer = { selectDoctor: { data: [{}, { selectAvailable: { data: [{}, { data: dates }] } }] } };
const card = { type: 'UPCOMING_APPOINTMENT', details: { scheduleToken: 'T7', rxCategories: ['skin'] } };

test.each([
  ['the card that has opened it', card, 'T7', 'skin'],
  ['the cards on show when none has', undefined, 'T1', 'hair'],
])('the sheet moves the appointment of %s', async (_, pressed, token, category) => {
  const bodies: unknown[] = [];
  connectCore({
    async fetch(input, init) {
      bodies.push(await new Request(input, init).json());
      return Response.json({ status: true, data: offer });
    },
  });
  const { result } = await renderHook(useAppointmentChanges);
  const sheet = () => result.current[0].bsState;
  const actions = () => result.current[1];
  await act(() => actions().handleSetScheduleToken('T1'));
  await act(() => actions().bsActions.onRxCategoryChange('hair'));

  await act(() => actions().handleShowRescheduleModal(pressed));
  await act(() => actions().bsActions.onRxCategoryChange('pcos'));
  await waitFor(() => expect(sheet().slotList).toHaveLength(1));
  await act(() => actions().bsActions.onSlotChange('10:00'));
  await act(() => actions().bsActions.onBookConsultationClick());
  await waitFor(() => expect(sheet().isBottomSheetVisible).toBe(false));
  expect(bodies).toMatchObject([{ category: [category] }, { schedule_token: token, slot: '10:00' }]);
});
