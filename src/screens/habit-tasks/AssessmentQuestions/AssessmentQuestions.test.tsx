import { act, fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp } from '@testing/mountApp';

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

test('an answer without a question is a failure; the next try opens with what is ticked already', async () => {
  const records: Record<string, unknown> = { [PATH]: null };
  const press = await openWith(records);
  records[PATH] = { input: 'checkbox', options: [{ option: 1, text: 'One', isSelected: true }, null], button: 'Next' };
  await press('Try again');
  expect(screen.getByRole('checkbox', { checked: true })).toHaveTextContent('One');
  expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled();
});
