import { act, fireEvent, screen } from '@testing-library/react-native';
import { propertiesOf, takeEvents } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';
import { createStandIn, type StandIn } from '@testing/standIn';

import { navigationRef } from '@/core/navigation/navigationRef';

import { MEERA } from '../../../../backend/data/people.ts';
import { useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';

const SEARCHES = '/portal/search/1/indexes/*/queries';
const NOTHING_FOUND = 'There are no similar questions. Do you want to ask a doctor?';
const HAIR_FALL = 'What can I do about hair fall after a shower?';

const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);
const submit = () => screen.getByRole('button', { name: 'Submit' });
const posted = ({ standIn }: MountedApp, wanted: string) =>
  standIn.requests.filter(({ path, method }) => path === wanted && method === 'POST').map(({ body }) => body);

describe('a form of the back end', () => {
  const defaultValues = { id: 7, name: 'Meera', phoneNumber: 9_000_000_000 };

  test('sends once what is in order, with the defaults that have no field; a failure keeps it', async () => {
    const app = await mountApp();
    app.standIn.faults.set({ path: '/so/forms/consultNotifyMe', kind: 'failing', times: 1 });
    await open('SOGenericForm', { defaultValues: { ...defaultValues, phoneNumber: 90 } });
    await fireEvent.press(await screen.findByText('Try again'));
    await fireEvent(await screen.findByDisplayValue('90'), 'blur');
    await screen.findByText('Please check this entry');
    expect(submit()).toBeDisabled();

    await type('Phone number', '9000000001');
    await app.until(() => expect(submit()).toBeEnabled());
    app.standIn.faults.set({ path: '/so/notify-me', kind: 'failing', times: 1 });
    await fireEvent.press(submit());
    await screen.findByText(/^Something went wrong/);
    await app.until(() => expect(submit()).toBeEnabled());
    app.standIn.faults.set({ path: '/so/notify-me', kind: 'slow', delay: 300 });
    await fireEvent.press(submit());
    await fireEvent.press(submit());
    await app.until(() => screen.getByText('Successfull'));
    const body = { id: 7, name: 'Meera', phoneNumber: '9000000001', time: '' };
    expect(posted(app, '/so/notify-me')).toEqual([body, body]);
    const events = JSON.stringify(await takeEvents());
    for (const name of ['Viewed', 'Submit Failed', 'Submit Successful']) expect(events).toContain(`Form ${name}`);
    expect(events).not.toContain('Meera');
    expect(app.stack()).toEqual(['Root']);
  });

  test('says after a lost answer that it may have arrived, lest a patient is added twice', async () => {
    const app = await mountApp({ customer: MEERA });
    await open('SOGenericForm', { defaultValues });
    await app.until(() => expect(submit()).toBeEnabled());
    app.standIn.faults.set({ path: '/so/notify-me', kind: 'lost' });
    await fireEvent.press(submit());
    await screen.findByText(/may have arrived already/);
  });

  function standInWithForm(changes: object): StandIn {
    const real = createStandIn();
    const fetch: StandIn['fetch'] = async (input, init) => {
      const response = await real.fetch(input, init);
      if (!real.requests.at(-1)?.path.startsWith('/so/forms/')) return response;
      const answer = await response.json();
      return Response.json({ ...answer, data: { ...answer.data, ...changes } });
    };
    return { ...real, fetch };
  }

  test('goes to whatever host it names, under the key that its values name, and without the login', async () => {
    const standIn = standInWithForm({ submitConfig: { absoluteUrl: 'https://other.example/answers' } });
    const sent: Request[] = [];
    const { fetch } = standIn;
    standIn.fetch = async (input, init) => {
      const request = new Request(input, init);
      if (!request.url.startsWith('https://other.example')) return fetch(request);
      sent.push(request);
      return Response.json({});
    };
    const app = await mountApp({ standIn, customer: MEERA });
    await open('SOGenericForm', { defaultValues: { ...defaultValues, submitConfig: { bodyKey: 'request' } } });
    await app.until(() => expect(submit()).toBeEnabled());
    await fireEvent.press(submit());
    await app.until(() => screen.getByText('Successfull'));
    expect(sent.map(({ url, headers }) => [url, headers.get('tljwt')])).toEqual([
      ['https://other.example/answers', ''],
    ]);
    expect(await sent[0]?.json()).toMatchObject({ request: { id: 7, name: 'Meera' } });
  });

  test('hands its parameters to the success action, which still leads where the back end said', async () => {
    const onSuccess = { action: 'REPLACE_NAV', actionData: { path: 'SOBookmarks', id: 1, kept: true } };
    const app = await mountApp({ standIn: standInWithForm({ onSuccess }) });
    const fromLink = { path: 'Cart', url: 'https://elsewhere.example', endpointUrl: 'user' };
    await open('SOGenericForm', { ...fromLink, doctorId: 7001, defaultValues: { ...defaultValues, ...fromLink } });
    await app.until(() => expect(submit()).toBeEnabled());
    await fireEvent.press(submit());
    await app.until(() => expect(app.stack()).toEqual(['Root', 'SOBookmarks']));
    expect(app.route()?.params).toEqual({
      ...defaultValues,
      kept: true,
      doctorId: 7001,
      defaultValues: expect.anything(),
    });
    // What the form holds is a patient's, and no event's.
    const [press] = await propertiesOf('CTA Action Clicked-SO (LUMO)');
    expect(press).toMatchObject({ action: 'REPLACE_NAV' });
    expect(press?.actionData).toEqual({ path: 'SOBookmarks', id: 1, kept: true, doctorId: 7001 });
  });
});

async function writeQuestion() {
  const app = await mountApp({ customer: MEERA });
  await open('SOAskAQuestion');
  await type('Your question', 'hair fall');
  await type('Tell us more', 'Since May.');
  await fireEvent.press(screen.getByLabelText('Choose a concern'));
  await fireEvent.press(await screen.findByRole('radio', { name: 'Hair' }));
  return app;
}

test('a question whose answer was lost counts as asked if it is among the own ones', async () => {
  const app = await writeQuestion();
  for (const kind of ['dropped', 'lost'] as const) {
    await app.until(() => expect(submit()).toBeEnabled());
    app.standIn.faults.set({ path: '/so/questions', method: 'POST', kind, times: 1 });
    await fireEvent.press(submit());
    await app.until(() => screen.getByText(kind === 'lost' ? /^Your Question is shared/ : /^Something went wrong/));
  }
  expect(app.stack()).toEqual(['Root', 'SecondOpinion']);
});

test('a question that may have arrived is looked for before it is sent again', async () => {
  const app = await writeQuestion();
  await app.until(() => expect(submit()).toBeEnabled());
  app.standIn.faults.set({ path: '/so/questions', method: 'POST', kind: 'lost' });
  app.standIn.faults.set({ path: '/so/questions/mine', kind: 'dropped', times: 1 });
  await fireEvent.press(submit());
  await screen.findByText(/^Something went wrong/);
  await fireEvent.press(submit());
  await app.until(() => screen.getByText(/^Your Question is shared/));
  expect(posted(app, '/so/questions')).toHaveLength(1);
});

test('a question without an answer lets the customer go, and its end is told', async () => {
  const app = await writeQuestion();
  await app.until(() => expect(submit()).toBeEnabled());
  app.standIn.faults.set({ path: '/so/questions', method: 'POST', kind: 'silent' });
  await fireEvent.press(submit());
  await app.pass(10_000);
  screen.getByText(/^This is taking longer than usual/);
  await act(async () => navigationRef.goBack());
  await app.pass(50_000);
  screen.getByText(/^Something went wrong/);
});

test('a question that is taken while another screen is on top leaves that screen, and empties the form', async () => {
  const app = await writeQuestion();
  const similar = await screen.findByText(HAIR_FALL);
  app.standIn.faults.set({ path: '/so/questions', method: 'POST', kind: 'slow', delay: 2000 });
  await fireEvent.press(submit());
  await fireEvent.press(similar);
  await app.until(() => screen.getByText(/^Your Question is shared/));
  expect(app.stack()).toEqual(['Root', 'SOAskAQuestion', 'SOQuestion']);
  await act(async () => navigationRef.goBack());
  expect(screen.getByLabelText('Your question')).toHaveDisplayValue('');
});

describe('the search', () => {
  test('asks once for a burst of keys, drops a late answer, and says "nothing" only when it knows', async () => {
    const app = await mountApp();
    await open('SOSearchQuestions');
    await screen.findByLabelText('Search questions');
    expect(screen.queryByRole('progressbar')).toBeNull();
    await screen.findByText(HAIR_FALL);
    app.standIn.faults.set({ path: SEARCHES, kind: 'slow', delay: 2000, times: 1 });
    for (const text of ['h', 'ha', 'hair']) await type('Search questions', text);
    await app.pass(500);
    await type('Search questions', 'zebra');
    expect(screen.queryByText(NOTHING_FOUND)).toBeNull();
    await screen.findByText(NOTHING_FOUND);
    await app.pass(2000);
    expect(screen.queryByText(HAIR_FALL)).toBeNull();
    expect(posted(app, SEARCHES)).toMatchObject(['', 'hair', 'zebra'].map((query) => ({ requests: [{ query }] })));
    await type('Search questions', 'zebras');
    screen.getByText(NOTHING_FOUND);

    app.standIn.faults.set({ path: SEARCHES, kind: 'failing' });
    await type('Search questions', 'beard');
    await screen.findByText('Try again');
    expect(screen.queryByText(NOTHING_FOUND)).toBeNull();

    app.standIn.faults.clear();
    await type('Search questions', 'hair');
    app.standIn.faults.set({ path: SEARCHES, kind: 'failing', times: 1 });
    await app.pass(500);
    expect(screen.queryByText(HAIR_FALL)).toBeNull();
    await fireEvent(screen.getByLabelText('Search questions'), 'submitEditing');
    await screen.findByText(HAIR_FALL);
  });

  test('without credentials keeps its way back, and the ask form does without suggestions', async () => {
    const app = await mountApp({ customer: MEERA });
    await open('SOSearchQuestions');
    await screen.findByText(HAIR_FALL);
    const { dynamicConfig, setDynamicConfig } = useDynamicConfigStore.getState();
    await act(async () => setDynamicConfig({ ...dynamicConfig, credentials: { algoliaAppId: 'alone' } }));
    expect(screen.queryByLabelText('Search questions')).toBeNull();
    await fireEvent.press(screen.getByLabelText('Back'));
    await open('SOAskAQuestion');
    await type('Your question', 'hair fall');
    await app.pass(500);
    expect(app.stack()).toEqual(['Root', 'SOAskAQuestion']);
    expect(posted(app, SEARCHES)).toHaveLength(1);
  });
});
