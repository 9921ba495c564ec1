import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { propertiesOf } from '@testing/events';
import { BackHandler } from 'react-native';

import { postResource } from '@/core/http';
import { toast } from '@/core/toast';
import { BOOKING_FAILED_MESSAGE } from '@/stores/appointments';
import { EVENT_MAP } from '@/utils/analytics';

import { SlotsComponent, useBookSlotsData, useRescheduleAppointment } from '.';
import { useInitialAssessment } from './useInitialAssessment';

jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), postResource: jest.fn() }));
jest.mock('@/core/toast', () => ({ ...jest.requireActual('@/core/toast'), toast: jest.fn() }));
jest.mock('@/core/errors/logError');

const post = jest.mocked<(url: string, body?: object) => Promise<unknown>>(postResource);
beforeEach(() => jest.clearAllMocks());

const window = (id: string, ...slots: string[]) => ({
  id,
  time: id,
  data: { slots: slots.map((slot) => ({ id: slot, data: slot })) },
});
const day = (id: string, ...times: object[]) => ({ id, text: id, times });
const DOCTORS = [
  { id: 7, title: 'Dr. Rao', selectAvailable: { data: [day('Sun'), day('Fri', window('noon', '12:00'))] } },
  {
    id: 'scheduleWithAnyExpert',
    title: 'Any expert',
    selectAvailable: {
      data: [
        {},
        {
          data: [
            day('Sat'),
            day('Mon', window('early', '8:00', '8:10'), window('late', '18:00', '18:10')),
            day('Tue', window('early', '8:20'), window('late', '18:20')),
          ],
        },
      ],
    },
  },
];
const slotsAnswer = (isIAAvailable = false) => ({ data: { isIAAvailable, selectDoctor: { data: DOCTORS } } });

describe('the slots', () => {
  const setSlotsDetails = jest.fn();
  const press = async (text: string) => fireEvent.press(await screen.findByText(text));

  test('hand their host a whole choice after every pick', async () => {
    post.mockResolvedValue(slotsAnswer(true));
    await render(<SlotsComponent setSlotsDetails={setSlotsDetails} />);
    const steps: [string, object][] = [
      ['Dr. Rao', { doctorId: '7', date: 'Fri', time: 'noon', slot: '12:00', language: '', isIA: false }],
      ['Any expert', { doctorId: '', date: 'Mon', time: 'early', slot: '8:00', buttonVisible: false }],
      ['Tamil', { slot: '8:00', language: 'Tamil', buttonVisible: true }],
      ['late', { date: 'Mon', time: 'late', slot: '18:00', buttonVisible: false }],
      ['18:10', { time: 'late', slot: '18:10' }],
      ['Tue', { date: 'Tue', time: 'early', slot: '8:20', language: 'Tamil' }],
    ];
    for (const [pick, details] of steps) {
      await press(pick);
      expect(setSlotsDetails).toHaveBeenLastCalledWith(expect.objectContaining(details));
    }
    expect(screen.queryByText('Sat')).toBeNull();
    const changes = await propertiesOf(EVENT_MAP.SLOT_CHANGED);
    expect(changes).toHaveLength(5);
    expect(changes.at(-1)).toEqual({ Slot_Selected: 'Tue, early, 8:20', Category: 'Hair', Source: 'DA' });
  });

  test('come at a second try, behind the instant call, whose language stays', async () => {
    post.mockRejectedValueOnce(new Error('Down')).mockResolvedValue(slotsAnswer(true));
    await render(<SlotsComponent shouldDisplayIA setSlotsDetails={setSlotsDetails} />);
    await press('Try again');
    await press('Hindi');
    expect(setSlotsDetails).toHaveBeenLastCalledWith(expect.objectContaining({ isIA: true, language: 'Hindi' }));
    await press('Not free right now');
    expect(setSlotsDetails).toHaveBeenLastCalledWith(
      expect.objectContaining({ isIA: false, language: 'Hindi', slot: '12:00' }),
    );
  });

  test.each([true, false])('take the back button while their screen has the focus: %j', async (isFocused) => {
    post.mockResolvedValue(slotsAnswer());
    const listen = jest.spyOn(BackHandler, 'addEventListener');
    const navigation = { isFocused: () => isFocused, addListener: () => () => {}, navigate: jest.fn() };
    await render(
      <NavigationContext value={navigation as never}>
        <SlotsComponent />
      </NavigationContext>,
    );
    await screen.findByText('Fri');
    for (const [, onPress] of listen.mock.calls) onPress({} as never);
    expect(navigation.navigate.mock.calls).toEqual(isFocused ? [['Root', { screen: 'SecondOpinion' }]] : []);
  });
});

describe.each([
  ['accepted', { status: true, data: { id: 'A1' } }, false, ''],
  ['accepted without data', { status: true }, false, ''],
  ['full', { status: true, data: { Slot_Full: true } }, true, 'All Slots are full'],
  ['refused', { status: false, data: { id: 'A1' } }, true, ''],
  ['down', undefined, true, ''],
])('a request that is %s', (_, answer, isError, message) => {
  const outcome = { data: isError ? null : answer, message, isError };
  beforeEach(() => {
    if (answer) post.mockResolvedValue(answer);
    else post.mockRejectedValue(new Error('Down'));
  });

  test('as a booking', async () => {
    const { result } = await renderHook(useBookSlotsData);
    await act(() => result.current.actions.bookSlotsData({ language: '', doctorId: '7', isIA: true }));
    expect(post.mock.lastCall?.[1]).toMatchObject({ language: 'English', doctor_id: '7', immediate: true, date: '' });
    expect(result.current.state).toEqual({ bookData: outcome, isBookSlotInProgress: false });
  });

  test('as a move', async () => {
    const { result } = await renderHook(useRescheduleAppointment);
    await act(() => result.current.actions.rescheduleAppointment());
    expect(result.current.state).toEqual({ rescheduleAppointmentData: outcome, isRescheduleInProgress: false });
  });

  test('as an instant call', async () => {
    const owner = { setScheduleAppointmentData: jest.fn(), setAppointResConfirmVisible: jest.fn() };
    const { result } = await renderHook(useInitialAssessment);
    await act(async () => result.current.actions.onNextClickedAppointmentConfirm(owner));
    expect(jest.mocked(toast).mock.calls).toEqual(isError ? [['warning', message || BOOKING_FAILED_MESSAGE]] : []);
    expect(owner.setAppointResConfirmVisible).toHaveBeenCalledTimes(isError ? 0 : 1);
    expect(result.current.state.isLoadingBookSlot).toBe(false);
  });
});
