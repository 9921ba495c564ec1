import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';

import { MEERA } from '../../../../backend/data/people.ts';
import { TASK_IDS } from '../../../../backend/habits/routines.ts';

const PATH = 'growth/fetch-questions';

async function openWith(records: Record<string, unknown>) {
  const app = await mountApp({ customer: MEERA, standIn: standInAnswering(records) });
  await act(async () => navigationRef.navigate('AssessmentQuestions', { taskId: TASK_IDS.questionnaire }));
  await app.pass(2000);
  return async (text: string) => {
    await fireEvent.press(screen.getByText(text));
    await app.pass(1000);
  };
}

test('the button waits for an answer, and each step is reported', async () => {
  const options = [{ option: 'most', text: 'Most', value: 4 }];
  const question = { question: 'days', text: 'How often?', input: 'radio', options, button: 'Next' };
  const records: Record<string, unknown> = { [PATH]: { ...question, analytics: { eventName: 'Step' } } };
  const press = await openWith(records);
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();

  records[PATH] = { submitForm: true, button: 'End', analytics: { eventName: 'Step', properties: { over: true } } };
  for (const text of ['Most', 'Next', 'End']) await press(text);
  expect(await propertiesOf('Step')).toEqual([
    { value: 4, option: 'most', text: 'Most', questionText: 'How often?' },
    { over: true },
  ]);
});

test('what is ticked already counts as an answer, and a question may come without a button', async () => {
  const options = [{ option: 1, text: 'One', isSelected: true }, null];
  const records: Record<string, unknown> = { [PATH]: { input: 'checkbox', options, button: 'Next' } };
  const press = await openWith(records);
  records[PATH] = { text: 'That was all', options: [] };
  await press('Next');
  expect(screen.getByText('That was all')).toBeOnTheScreen();
});

test.each([[null], [{}]])(
  'the answer %j holds no question: its page stays until the customer goes back',
  async (data) => {
    const records: Record<string, unknown> = { [PATH]: data };
    await openWith(records);
    records[PATH] = { text: 'How often?' };
    await openScreen('Cart');
    await act(async () => navigationRef.goBack());
    screen.getByText('Sorry, Something went wrong!');
    expect(screen.queryByText('Try again')).toBeNull();
    await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
    expect(navigationRef.getCurrentRoute()?.name).not.toBe('AssessmentQuestions');
  },
);
