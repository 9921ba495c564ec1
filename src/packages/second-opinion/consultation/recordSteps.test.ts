import type { ConsultationData, ConsultationStatus, CustomMessages } from '../shell/consultationRecord';
import { getConsultationById } from '../shell/data/consultation';
import { useConsultationStore } from '../shell/stores/useConsultationStore';
import { effectOfMessage } from './recordChanges';
import { pollConsultation, takeCustomMessage } from './recordSteps';

jest.mock('../shell/data/consultation');
jest.mock('../shell/analytics/useAnalytics');

const START = '2026-03-01T10:00:00.000Z';
const recordIn = (status: ConsultationStatus, consultationId = 5): ConsultationData => ({
  consultationId,
  doctorId: 12,
  status,
});
const message = (type: CustomMessages, data?: object, uid = '12') => ({
  sender: { uid, name: '' },
  customData: { doctorId: 12, type, startedAt: START, ...data },
});

describe('messages, polls and the lead-in, in their orders', () => {
  const store = () => useConsultationStore.getState();
  let answerPoll: (status: ConsultationStatus) => Promise<void>;

  const tell = (type: CustomMessages) => () => takeCustomMessage('5', message(type));
  const [accepts, declines] = [tell('DOCTOR_ACCEPTED'), tell('DOCTOR_REJECTED')];
  const [announces, ends] = [tell('DOCTOR_READING_CASE_DONE'), tell('DOCTOR_SESSION_DONE')];
  const wait = (milliseconds: number) => () => jest.advanceTimersByTime(milliseconds);
  const answer = (status: ConsultationStatus) => () => answerPoll(status);
  const openAnother = () => store().replaceConsultationData(recordIn('READING_CASE', 6));
  function ask(): void {
    const { promise, resolve } = Promise.withResolvers<Awaited<ReturnType<typeof getConsultationById>>>();
    jest.mocked(getConsultationById).mockReturnValueOnce(promise);
    const polled = pollConsultation('5');
    answerPoll = (status) => {
      resolve({ data: { status, doctor_id: 12, prescription_urls: [] } });
      return polled;
    };
  }

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const RUNNING = { status: 'CONSULT_IN_PROGRESS', startedAt: START };
  test.each<[string, (() => unknown)[], object]>([
    ['the lead-in still runs', [accepts, announces, wait(2999)], { status: 'READING_CASE', startedAt: START }],
    ['the lead-in is over', [accepts, announces, wait(3000)], RUNNING],
    ['ended in the lead-in', [accepts, announces, ends, wait(3000)], { status: 'CONSULT_COMPLETED' }],
    ['declined in the lead-in', [accepts, announces, declines, wait(3000)], { status: 'DOCTOR_REJECTED' }],
    [
      'closed by a poll in the lead-in',
      [accepts, announces, ask, answer('COMPLETED'), wait(3000)],
      { status: 'COMPLETED' },
    ],
    ['another opened in the lead-in', [accepts, announces, openAnother, wait(3000)], { status: 'READING_CASE' }],
    ['a poll overtaken by the acceptance', [ask, accepts, answer('CONSULT_INITIATED')], { status: 'READING_CASE' }],
    ['a poll overtaken by the announcement', [accepts, ask, announces, answer('READING_CASE'), wait(3000)], RUNNING],
    ['a poll overtaken by the lead-in', [accepts, announces, ask, wait(3000), answer('READING_CASE')], RUNNING],
    [
      'a poll overtaken by the end',
      [accepts, ask, ends, answer('CONSULT_IN_PROGRESS')],
      { status: 'CONSULT_COMPLETED' },
    ],
    ['a poll after the last message', [accepts, ask, answer('SYSTEM_REJECTED')], { status: 'SYSTEM_REJECTED' }],
    ['a poll for the one before', [ask, openAnother, answer('COMPLETED')], { status: 'READING_CASE' }],
    ['a message for the one before', [openAnother, ends], { status: 'READING_CASE' }],
    ['a late acceptance', [accepts, ends, accepts], { status: 'CONSULT_COMPLETED' }],
  ])('%s', async (_, steps, expected) => {
    store().replaceConsultationData(recordIn('CONSULT_INITIATED'));
    for (const step of steps) await step();
    expect(store().consultationData).toMatchObject(expected);
  });
});

test.each([
  ['an id as a text, while waiting', 'CONSULT_INITIATED', message('DOCTOR_REJECTED', { doctorId: '12' }), false, true],
  ['an id as a text, in the chat', 'READING_CASE', message('DOCTOR_REJECTED', { doctorId: '12' }), false, false],
  [
    "a stranger in the doctor's name, while waiting",
    'CONSULT_INITIATED',
    message('DOCTOR_REJECTED', {}, '9'),
    false,
    false,
  ],
  [
    "a stranger in the doctor's name, in the chat",
    'READING_CASE',
    message('DOCTOR_SESSION_DONE', {}, '9'),
    false,
    false,
  ],
  ['about another consultation', 'READING_CASE', message('DOCTOR_SESSION_DONE', { consultationId: 6 }), false, false],
  ['an end while waiting', 'CONSULT_INITIATED', message('DOCTOR_SESSION_DONE'), false, false],
  ['an end in a chat that needs no acceptance', 'CONSULT_INITIATED', message('DOCTOR_SESSION_DONE'), true, true],
] as const)('whether it counts: %s', (_, status, received, onlyCC, counts) => {
  expect(effectOfMessage(recordIn(status), received, onlyCC) !== undefined).toBe(counts);
});

test.each([START, Date.parse(START), String(Date.parse(START))])('a session that is announced for %p', (startedAt) => {
  const announcement = message('DOCTOR_READING_CASE_DONE', { startedAt });
  expect(effectOfMessage(recordIn('READING_CASE'), announcement)).toEqual({ startsAt: START });
});
