import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { QueryProvider } from '@testing/queryClient';

import { AskedAt, nextMoment } from '@/core/answers';
import { mountToastHost } from '@/core/toast';
import { resetCustomer } from '@/session/customer';
import { useRawUserStore } from '@/session/user';
import { moveAppointment, rescheduleBody } from '@/stores/appointments';

import { ConfirmAppointmentCardWrapper } from '.';

const appointment = {
  details: { appointmentId: 'DA7', scheduleToken: 'T7', appointmentReference: 'Hair consultation', edit: true },
  cta: { text: 'Upload photos' },
};

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
const Elsewhere = () => null;

const toasts: string[] = [];
mountToastHost({ show: ({ text1 }) => (text1 ? toasts.push(text1) : undefined) });

const answer = jest.fn<Promise<Response>, [unknown]>();
connectCore({ fetch: async (input, init) => answer(await new Request(input, init).json()) });

const openPage = (widgetData?: object | null) =>
  render(
    <QueryProvider>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Page">{() => <ConfirmAppointmentCardWrapper widgetData={widgetData} />}</Stack.Screen>
          <Stack.Screen name="UploadImages" component={Elsewhere} />
          <Stack.Screen name="Root" component={Elsewhere} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryProvider>,
  );

const press = (text: string) => fireEvent.press(screen.getByText(text));
const isLoading = () => screen.container.queryAll(({ type }) => type === 'ActivityIndicator').length > 0;

beforeEach(() => {
  jest.clearAllMocks();
  toasts.length = 0;
  useRawUserStore.getState().updateUserStore({ user: { id: '48213' } });
});
// Else the app would go on asking what became of a change.
afterEach(resetCustomer);

test.each([
  ['is done', async () => Response.json({ data: { status: true } }), [], true],
  ['is refused', async () => Response.json({ data: { status: false } }), ['Please try cancelling again!'], false],
  ['gets no answer', () => Promise.reject(new Error('offline')), ['Please try cancelling again!'], false],
])('a cancellation that %s', async (_, respond, told, isGone) => {
  const { promise, resolve: letAnswer } = Promise.withResolvers<void>();
  answer.mockImplementation(async () => promise.then(respond));
  await openPage(appointment);
  await press('Edit');
  await press('Cancel');
  await waitFor(() => expect(answer.mock.calls).toEqual([[{ patientId: '48213', appointmentId: 'DA7' }]]));
  expect(isLoading()).toBe(true);
  await press('Edit');
  await press('Cancel');

  await act(async () => letAnswer());
  await waitFor(() => expect(isLoading()).toBe(isGone));
  expect(answer).toHaveBeenCalledTimes(1);
  expect(toasts).toEqual(told);
});

test('an appointment that its page still lists after its cancellation can be cancelled again', async () => {
  answer.mockResolvedValue(Response.json({ data: { status: true } }));
  const page = () => (
    <NavigationContainer>
      <AskedAt value={nextMoment()}>
        <ConfirmAppointmentCardWrapper widgetData={appointment} />
      </AskedAt>
    </NavigationContainer>
  );
  await render(page(), { wrapper: QueryProvider });
  await press('Edit');
  await press('Cancel');
  await waitFor(() => expect(answer).toHaveBeenCalledTimes(1));
  expect(isLoading()).toBe(true);
  await screen.rerender(page());
  expect(isLoading()).toBe(false);
});

test('a cancellation waits for the move that is under way', async () => {
  const { promise, resolve: letAnswer } = Promise.withResolvers<void>();
  answer.mockImplementation(() => promise.then(() => Response.json({ data: { status: true } })));
  await openPage(appointment);
  await act(async () => void moveAppointment(rescheduleBody({ scheduleToken: 'T7' })));
  await press('Edit');
  await press('Cancel');
  await act(async () => letAnswer());
  await waitFor(() => expect(answer).toHaveBeenLastCalledWith({ patientId: '48213', appointmentId: 'DA7' }));
});

test.each([
  ['Upload photos', 'UploadImages', { category: 'hair', scheduleToken: 'T7', shouldRefetchHomePage: true }],
  ['Reschedule Appointment', 'Root', { screen: 'Consult' }],
])('"%s" opens %s', async (text, name, params) => {
  await openPage(appointment);
  await press('Edit');
  await press(text);
  expect(navigation.getCurrentRoute()).toMatchObject({ name, params });
});

test('a card without details leads to the photos all the same', async () => {
  await openPage({ cta: appointment.cta });
  await press('Upload photos');
  expect(navigation.getCurrentRoute()?.name).toBe('UploadImages');
});

test.each([undefined, null, 'tomorrow'])('%j is no appointment', async (data) => {
  await openPage(data as never);
  expect(screen.queryByText(/./)).toBeNull();
});
