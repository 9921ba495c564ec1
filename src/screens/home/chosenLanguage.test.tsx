import { screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';

import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

test('pages come in the language that the customer has chosen', async () => {
  await ProtectedStorageAsync.setItem(STORAGE_KEYS.USER_PREFERENCES, { tllang: 'hi' });
  const app = await mountApp();
  await app.until(() => expect(screen.getByText('आपको देखकर अच्छा लगा')).toBeOnTheScreen());
});
