import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';

import { ISHA, MEERA } from '../../../../backend/data/people.ts';

jest.mock('@/platform/camera', () => ({
  requestCameraPermission: async () => true,
  pickPhoto: async () => ({ uri: 'file:///crown.jpg', fileName: 'crown.jpg', fileType: 'image/jpeg' }),
}));
jest.mock('@/platform/photo-files', () => ({
  fileSize: async () => 1,
  compressPhoto: async () => 'cGl4ZWxz',
  appendFile: async (form: FormData, field: string, { name, type }: { name: string; type: string }) =>
    form.append(field, new File(['.'], name, { type })),
}));

const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const goBack = () => act(async () => navigationRef.goBack());

async function sendPhoto(app: MountedApp) {
  await fireEvent.press((await screen.findAllByTestId('uploadImageTile'))[0]!);
  await press('Choose From Gallery');
  await app.until(() => expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled());
  await press('Submit');
}

test('an upload that nobody answers keeps no other from being sent', async () => {
  const app = await mountApp({ customer: MEERA });
  app.standIn.faults.set({ path: '/portal/consult/v2/upload-images', kind: 'silent', times: 1 });
  for (const wait of [5000, 1000]) {
    await open('UploadImages', { uploadImageWithoutScheduleToken: true });
    await sendPhoto(app);
    await app.pass(wait);
    if (wait === 5000) await goBack();
  }
  expect(await screen.findByText('Success!')).toBeVisible();
});

test.each([
  ['got lost', { kind: 'lost' }, 100, 'Something went wrong, please try again later.'],
  ['comes when they have left', { kind: 'slow', delay: 15_000 }, 5000, /sent to your doctor/],
] as const)('a customer whose answer %s finds the task done', async (_, fault, stay, told) => {
  const app = await mountApp({ customer: MEERA });
  await open('HabitHome');
  app.standIn.faults.set({ path: '/portal/growth/task', times: 1, ...fault });
  await press('Send photos');
  await sendPhoto(app);
  await app.pass(stay);
  await goBack();
  await app.until(() => expect(screen.getByText(told)).toBeVisible());
  await app.until(() => expect(screen.queryByText('Send photos')).toBeNull());
  expect(app.stack()).toEqual(['Root']);
});

test('a customer who has gone back reads on the page, too, that their photos have arrived', async () => {
  const app = await mountApp({ customer: ISHA });
  await open('CommsHomePage');
  await press('Upload photos');
  app.standIn.faults.set({ path: '/portal/consult/v2/upload-images', kind: 'slow', delay: 5000, times: 1 });
  await sendPhoto(app);
  await goBack();
  await app.until(() => expect(screen.getByText(/sent to your doctor/)).toBeVisible());
  await app.until(() => expect(screen.getByText('Your photos have reached your doctor.')).toBeVisible());
});
