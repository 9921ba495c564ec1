import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { propertiesOf, takeEvents } from '@testing/events';
import { mountApp } from '@testing/mountApp';
import { createPhone } from '@testing/phone';
import { createStandIn } from '@testing/standIn';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { APPOINTMENT_EXISTS_TOAST_MESSAGE } from '@/stores/appointments/booking-sheet/constants';
import { useConsultationStore } from '@/stores/appointments/useConsultationStore';
import { EVENT_MAP } from '@/utils/analytics';

import { TARA } from '../../../../backend/data/people.ts';
import { PRODUCTS } from '../../../../backend/data/products.ts';

const { urlKey } = PRODUCTS.ZV.find(({ isRx }) => isRx)!;

test('a booking from a product’s page is reported step by step, and becomes the current appointment', async () => {
  const app = await mountApp({ customer: TARA });
  const book = () =>
    app.until(() => fireEvent.press(screen.getByRole('button', { name: /Consult$/, disabled: false })));

  await act(() => navigate('ProductPage', { urlKey }));
  await app.until(() => fireEvent(screen.getByTestId('SwipeButton'), 'swipeSuccess'));
  await app.until(() => fireEvent.press(screen.getAllByTestId('slotChip')[0]!));

  app.standIn.faults.set({ path: '/portal/consult/book-slot', kind: 'failing', times: 1 });
  await book();
  await app.until(async () => expect(await propertiesOf(EVENT_MAP.SWIPE_APPOINMENT_ERROR)).toHaveLength(1));
  await book();
  await app.until(async () => expect(await propertiesOf(EVENT_MAP.SWIPE_CONSULTATION_BOOKED)).toHaveLength(1));

  const { appointmentId, scheduleToken } = useConsultationStore.getState().appointment;
  expect(scheduleToken).toBe(`schedule-${appointmentId}`);
  expect((await takeEvents()).filter(([name]) => name.startsWith('Swipe'))).toMatchObject([
    [EVENT_MAP.SWIPE_CONSULTATION, {}],
    [EVENT_MAP.SWIPE_CONSULTATION_SUBMIT, { 'IA Booked': false }],
    [EVENT_MAP.SWIPE_APPOINMENT_ERROR, { 'Error response': { status: 503 } }],
    [EVENT_MAP.SWIPE_CONSULTATION_SUBMIT, {}],
    [EVENT_MAP.SWIPE_CONSULTATION_BOOKED, { 'Appointment ID': appointmentId }],
  ]);
});

test('a sheet that was opened again while its booking was under way closes once that is made', async () => {
  const app = await mountApp({ customer: TARA });
  app.standIn.faults.set({ path: '/portal/consult/book-slot', kind: 'slow', delay: 5000 });
  await act(() => navigate('ProductPage', { urlKey }));
  const openSheet = () => app.until(() => fireEvent(screen.getByTestId('SwipeButton'), 'swipeSuccess'));
  const shownSlots = () => screen.queryAllByTestId('slotChip').length;
  await openSheet();
  await app.until(() => fireEvent.press(screen.getAllByTestId('slotChip')[0]!));
  await fireEvent.press(screen.getByRole('button', { name: /Consult$/, disabled: false }));
  await fireEvent.press(screen.getAllByTestId('backdrop', { includeHiddenElements: true }).at(-1)!);
  await app.until(() => expect(shownSlots()).toBe(0));
  await openSheet();
  await app.until(() => expect(shownSlots()).not.toBe(0));
  await app.until(() => expect(shownSlots()).toBe(0));
});

test('a booking that is still under way keeps another page from booking a second one', async () => {
  const app = await mountApp({ customer: TARA });
  app.standIn.faults.set({ path: '/portal/consult/book-slot', kind: 'slow', delay: 5000 });
  for (const product of PRODUCTS.ZV.filter(({ isRx }) => isRx).slice(0, 2)) {
    await act(() => navigate('ProductPage', { urlKey: product.urlKey }));
    await app.until(() => fireEvent(screen.getByTestId('SwipeButton'), 'swipeSuccess'));
    await app.until(() => fireEvent.press(screen.getAllByTestId('slotChip')[0]!));
    await fireEvent.press(screen.getByRole('button', { name: /Consult$/, disabled: false }));
    await app.pass(500);
    await act(async () => navigationRef.goBack());
  }
  await app.until(() => screen.getByText(APPOINTMENT_EXISTS_TOAST_MESSAGE));
  expect(app.standIn.requests.filter(({ path }) => path === '/portal/consult/book-slot')).toHaveLength(1);
});

test('"Consult Now" under an expert’s picture books that expert', async () => {
  const path = `page/ruro/v2/product/${urlKey}`;
  const { data } = await createPhone(createStandIn()).ask('GET', path);
  const { widgets, ...page } = data!.pageData as { widgets: { id?: string }[] };
  const standIn = standInAnswering({
    [path]: { ...data, pageData: { ...page, widgets: widgets.filter(({ id }) => id === 'experts') } },
  });
  const app = await mountApp({ customer: TARA, standIn });
  await act(() => navigate('ProductPage', { urlKey }));
  await app.until(() => fireEvent.press(screen.getAllByText('Consult Now')[1]!));
  await app.until(() => fireEvent.press(screen.getAllByTestId('slotChip')[0]!));
  await fireEvent.press(screen.getByRole('button', { name: /Consult$/, disabled: false }));
  const booking = () => app.standIn.requests.find((request) => request.path === '/portal/consult/book-slot');
  await app.until(() => expect(booking()?.body).toMatchObject({ doctor_id: 'dr-kavita-iyer' }));
});
