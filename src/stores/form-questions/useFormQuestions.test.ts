import { act, renderHook } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';

import { toast } from '@/core/toast';
import { useRawUserStore } from '@/session/user';

import { type FormQuestionsResult, type IFormOptions, useFormQuestions } from '.';

jest.mock('@/core/errors/logError');
jest.mock('@/core/toast');

type Operations = FormQuestionsResult[1];

let requests: { path: string; body?: Record<string, unknown> }[];
let replies: (object | Promise<object>)[];
const lastBody = () => requests.at(-1)?.body;

const radio = (question: string, more?: object) => ({ question, input: 'radio', finalFormId: 'f1', ...more });
const checkbox = (question: string, more?: object) => radio(question, { input: 'checkbox', ...more });
const reply = (step: object) => ({ data: { data: step } });
const choice = (option: number) => [{ option, text: `Option ${option}` }];

beforeEach(() => {
  jest.mocked(toast).mockClear();
  [requests, replies] = [[], []];
  connectCore({
    fetch: async (input, init) => {
      const request = new Request(input, init);
      // No appointment stands in the way of another.
      if (!request.url.includes('consult/form/')) return Response.json({ data: {} });
      const sent = await request.text();
      requests.push({ path: request.url.split('consult/form/')[1]!, body: sent ? JSON.parse(sent) : undefined });
      const answer = await replies.shift();
      return Response.json(answer ?? {}, { status: answer ? 200 : 500 });
    },
  });
});

async function mount(options: IFormOptions = {}) {
  const { result, rerender } = await renderHook(useFormQuestions, {
    initialProps: options,
  });
  const state = () => result.current[0];
  const engine = result.current[1];
  /** Also waits for the requests that it starts. */
  async function run(operation: (engine: Operations) => unknown) {
    await act(async () => operation(engine));
    while (state().isLoading) await act(() => new Promise<void>((resolve) => void setImmediate(resolve)));
  }
  return { state, engine, run, rerender };
}

async function open(steps: object[], options?: IFormOptions) {
  replies = steps.map(reply);
  const form = await mount(options);
  await form.run((engine) => engine.getInitialFormQuestionData());
  return form;
}

test('the first request opens the form, and the next carries the answer with the newest details', async () => {
  const first = radio('age', { questionNumber: 4, questionMessage: { messages: ['Hi', 'Age?'] }, additionalInfo: [1] });
  const options = { source: 'dav2', fetchQuestionsVersion: 'v2', rawDetails: { category: '' } };
  const { run, rerender, state } = await open([first, { submitForm: true }], options);
  await rerender({ ...options, rawDetails: { category: 'hair' } });
  await run((engine) => engine.onOptionSelected(choice(2)));

  const always = { source: 'dav2', version: '', reportVersion: '' };
  expect(requests.map(({ path }) => path)).toEqual(['v2/fetch-questions', 'v2/fetch-questions']);
  expect(requests.map(({ body }) => body)).toEqual([
    { ...always, questionNumber: 0, selectedAnswers: {}, rawDetails: { category: '' } },
    {
      ...always,
      questionNumber: 4,
      question: 'age',
      answer: ['Option 2'],
      selectedAnswers: { age: [2] },
      formId: 'f1',
      formQuestions: { questions: [{ question: 'Age?', answer: ['Option 2'], questionKey: 'age' }] },
      rawDetails: { category: 'hair' },
      additionalInfo: [1],
    },
  ]);
  expect(state()).toMatchObject({ formComplete: [], isNextButtonDisabled: false });
});

const user = (option: number) => radio('user', { option });

// A number chooses that option.
test.each<[string, object[], (number | 'next' | 'undo')[], object, string[]]>([
  ['several choices wait for Next', [checkbox('a')], [1, 2, 'next'], { a: [2] }, ['a']],
  ['an undone answer is replaced', [radio('a'), radio('b')], [1, 'undo', 2], { a: [2] }, ['a']],
  ['details pile up', [user(1), user(2), user(3)], [1, 2, 3], { user: [3, 2, 1] }, ['user', 'user', 'user']],
  ['undo takes the newest detail', [user(1), user(2), user(3)], [1, 2, 'undo', 5], { user: [5, 1] }, ['user', 'user']],
  [
    'or all, from a step with option 1',
    [user(1), user(2), user(1)],
    [1, 2, 'undo', 5],
    { user: [5] },
    ['user', 'user'],
  ],
  [
    'the back end’s view wins',
    [radio('a', { selectedAnswers: { old: [7] } }), radio('b', { selectedAnswers: { a: [9] } })],
    [1, 2],
    { old: [7], a: [9], b: [2] },
    ['a', 'b'],
  ],
  ['a restart keeps the transcript', [radio('a'), radio('b', { resetForm: true })], [1, 2], { b: [2] }, ['a', 'b']],
  ['a failed answer leaves no trace', [user(1), user(2), {}], [1, 2, 3], { user: [3, 1] }, ['user', 'user']],
  ['undo after a failure', [radio('a'), radio('b'), {}], [1, 2, 'undo', 3], { a: [3] }, ['a']],
])('%s', async (_, steps, moves, selectedAnswers, transcript) => {
  const { run } = await open([...steps, radio('last')]);
  for (const move of moves) {
    await run((engine) => {
      if (move === 'undo') return engine.resetPreviousAnswer();
      return move === 'next' ? engine.onNextPressed() : engine.onOptionSelected(choice(move));
    });
  }
  expect(lastBody()?.selectedAnswers).toEqual(selectedAnswers);
  expect(lastBody()).toMatchObject({
    formQuestions: { questions: transcript.map((questionKey) => ({ questionKey })) },
  });
});

test.each([
  ['fails', [], /^We could not send/],
  ['is refused', [{ isError: true, message: 'This slot is taken', ...reply(radio('b')) }], /^This slot is taken$/],
  ['brings no step', [{ data: { data: null } }], /^We could not send/],
])('when a request %s the customer is told, and the step is open again', async (_, failure, text) => {
  const { run, state } = await open([checkbox('book_slot')]);
  replies = [...failure];
  await run((engine) => engine.onOptionSelected(choice(1)));
  await run((engine) => engine.onNextPressed({ bookSlotData: { slot: '10:00' } }));
  const told = jest.mocked(toast).mock.calls.flatMap((call) => call[1] || []);
  expect(told).toEqual([expect.stringMatching(text)]);
  expect(state()).toMatchObject({ hasAnswerFailed: true, isCurrentQuestionAnswered: false, selectedIds: [] });

  replies = [{ data: radio('without the inner record') }];
  await run((engine) => engine.onNextPressed());
  expect(lastBody()).not.toHaveProperty('bookSlotData');
  expect(state()).toMatchObject({ hasAnswerFailed: false, currentQuestion: { question: 'without the inner record' } });
});

test('booking data goes with every later request, under the customer’s own details', async () => {
  useRawUserStore.getState().updateUserStore({ user: { id: '7', firstName: 'Meera', lastName: 'Menon' } });
  const { run } = await open([radio('book_slot_ia'), radio('b'), radio('c')]);
  await run((engine) => {
    engine.updateRequestBody([], { immediate: true, userId: 'other' });
    engine.onOptionSelected(choice(1));
  });
  await run((engine) => engine.onOptionSelected(choice(1)));
  expect(lastBody()).toMatchObject({
    question: 'b',
    bookSlotData: { immediate: true, userId: '7', patientName: 'Meera Menon', source: 'DA', mode: 'rv_call' },
  });
});

test('a running request allows no second answer and no undo, and an older step’s control is not heard', async () => {
  const { run, state } = await open([radio('a'), radio('b'), radio('c')]);
  await run((engine) => engine.onOptionSelected(choice(1), 0));
  await run((engine) => engine.onOptionSelected(choice(9), 0));
  await run((engine) => {
    engine.onOptionSelected(choice(2), 1);
    engine.onOptionSelected(choice(3), 1);
    engine.resetPreviousAnswer();
    return engine.onNextPressed();
  });
  expect(requests).toHaveLength(3);
  expect(state().chatData.map(({ answer }) => answer)).toEqual([choice(1), choice(2), undefined]);
});

test('a step that was asked for before a new start is dropped', async () => {
  const { engine, run, state } = await open([checkbox('a')]);
  const late = Promise.withResolvers<object>();
  replies = [late.promise, reply(radio('anew'))];
  await run(async () => {
    const asking = engine.onNextPressed();
    await engine.getInitialFormQuestionData();
    late.resolve(reply(radio('late')));
    await asking;
  });
  expect(state().chatData).toMatchObject([{ question: 'anew' }]);
});

describe('resuming', () => {
  async function resume(...answers: object[]) {
    replies = answers;
    const form = await mount({ source: 'updateprofile' });
    await form.run((engine) => engine.getInitialFormQuestionDataWithExistingFormId());
    return form;
  }

  test('an unfinished form comes back with its history, and can be claimed', async () => {
    const step = radio('c', { chatData: [radio('a'), radio('b')], skipAnimationAndResetIndex: 1 });
    const { state, run } = await resume({ data: { formId: 'f1', completed: false } }, reply(step));
    expect(requests).toMatchObject([{ path: 'fetch-last-form?source=updateprofile' }, { body: { formId: 'f1' } }]);
    expect(state().chatData.map(({ question }) => question)).toEqual(['a', 'b', 'c']);
    expect(state()).toMatchObject({ skipAnimationAndResetIndex: 1, previousQuestion: { question: 'b' } });

    await run((engine) => engine.claimForm());
    expect(requests.at(-1)).toEqual({ path: 'claim-form', body: { formId: 'f1', type: 'updateprofile' } });
  });

  test('a finished form is complete without a question', async () => {
    const { state } = await resume({ data: { formId: 'f1', completed: true } });
    expect([state().formComplete, requests.length]).toEqual([[], 1]);
  });

  test('without a last form a new one is asked for, and its failure is no toast', async () => {
    const { state } = await resume();
    expect(requests[1]?.body).not.toHaveProperty('formId');
    expect(state()).toMatchObject({ hasStartFailed: true, chatData: [] });
    expect(toast).not.toHaveBeenCalled();
  });
});
