import { act, fireEvent, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { mountApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';

import { MEERA } from '../../../../../backend/data/people.ts';

const SUFFIX = '-SO (LUMO)';
const HAIR_FALL = 'What can I do about hair fall after a shower?';

const goBack = () => act(async () => navigationRef.goBack());
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);
const reported = async () =>
  (await takeEvents()).flatMap(([name, properties]) =>
    name.endsWith(SUFFIX) ? [[name.replace(SUFFIX, ''), properties]] : [],
  );

test('searching and asking report each step once, and nothing of what is only typed', async () => {
  const app = await mountApp({ customer: MEERA });
  await open('SecondOpinion');
  await press('Search what others have asked');
  await type('Search questions', 'zebra');
  await screen.findByText(/^There are no similar questions/);
  await press('Ask Question');
  await type('Your question', 'hair fall');
  await press(HAIR_FALL);
  await screen.findByText('Book Consultation');
  await goBack();
  await type('Tell us more', 'Since May.');
  await fireEvent.press(screen.getByLabelText('Choose a concern'));
  await fireEvent.press(await screen.findByRole('radio', { name: 'Hair' }));
  await press('Submit');
  await app.until(() => expect(app.stack()).toEqual(['Root', 'SecondOpinion']));
  expect(await reported()).toEqual([
    ['Search Viewed', { source: 'home-question-listing' }],
    ['Auto Suggestion Clicked', { id: 101, title: HAIR_FALL }],
    ['Question Viewed', expect.objectContaining({ id: 101, answered: true })],
    ['Ask Question Submit', { title: 'hair fall', category: 'hair' }],
    ['CTA Action Clicked', { state: '', label: '', action: 'REPLACE_NAV', actionData: { path: 'SecondOpinion' } }],
  ]);
});

test('the experts are reported as viewed once, however often they are fetched', async () => {
  const app = await mountApp();
  // The app has no words for it, but reports it.
  app.standIn.setExpertStatus(7006, 'ON_LEAVE' as never);
  await open('SecondOpinion', { screen: 'experts' });
  await app.pass(25_000);
  await fireEvent.press(await screen.findByLabelText('Ayurveda'));
  await screen.findByText('Ayurveda experts');
  await press('Dr. Leela Nair');
  await screen.findByText('Can speak in');
  await goBack();
  await fireEvent.press(screen.getByLabelText('Back'));
  await app.pass(1000);
  const toCategory = { path: 'SODoctorCategoryList', category: 'ayurveda' };
  expect(await reported()).toEqual([
    ['Doctors Viewed', {}],
    ['CTA Action Clicked', { state: 'ExpertsGrid', label: 'ExpertsGrid', action: 'APP_NAV', actionData: toCategory }],
    ['Doctors Viewed', { category: 'ayurveda' }],
    ['CTA Action Clicked', { action: 'APP_NAV', actionData: { path: 'SODoctorProfile', doctorId: 7006 } }],
    [
      'Doctor Viewed',
      {
        doctorId: 7006,
        doctorName: 'Dr. Leela Nair',
        doctorStatus: 'ON_LEAVE',
        doctorTarriff: 99,
        doctorRole: 'doctor',
        notifyMeEnabled: true,
      },
    ],
    ['CTA Action Clicked', { action: 'GO_BACK', actionData: {} }],
  ]);
});
