import { fireEvent, render, screen } from '@testing-library/react-native';

import { ActionCards, type IActionCardsActions } from '.';

const card = {
  type: 'UPCOMING_APPOINTMENT',
  cta: { edit: true },
  details: { appointmentId: 'A7', scheduleToken: 'T7', showCancel: true },
  cancelCardData: { title: 'Sure?', primaryCTAText: 'Keep it', secondaryCTAText: 'Cancel it' },
};

test.each([
  ['Reschedule Appointment', ['Reschedule ""', 'handleShowEditModal', 'handleShowRescheduleModal']],
  ['Cancel Appointment', ['Cancel ""', 'handleShowEditModal', 'handleShowCancelCard']],
  ['Keep it', ['handleShowCancelCard']],
  ['Cancel it', ['handleCancelAppointment A7', 'handleShowCancelCard']],
])('for a host that tells no card from the others, "%s" calls %j', async (entry, expected) => {
  const calls: string[] = [];
  const note = (name: string) => () => void calls.push(name);
  const actions: Partial<IActionCardsActions> = {
    handleSetScheduleToken: (token) => calls.push(token),
    onCommsEditApptActionClicked: ({ action, imageUploaded }) =>
      calls.push(`${action} ${JSON.stringify(imageUploaded)}`),
    handleShowEditModal: note('handleShowEditModal'),
    handleShowRescheduleModal: note('handleShowRescheduleModal'),
    handleShowCancelCard: note('handleShowCancelCard'),
    handleCancelAppointment: (id) => calls.push(`handleCancelAppointment ${id}`),
  };
  const isOfMenu = entry.endsWith('Appointment');
  await render(
    <ActionCards state={{ ...card, showEditModal: isOfMenu, showCancelCard: !isOfMenu }} actions={actions} />,
  );
  await fireEvent.press(screen.getByText(entry));
  expect(calls).toEqual(['T7', ...expected]);
});
