/*
 * Opens the same login-only link three times as a guest and expects the login on top each time.
 */
import { act } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';

import { BRAND_CONFIG } from '@/config/brand';
import { navigationRef } from '@/core/navigation/navigationRef';

test.each([
  ['has gone back', true],
  ['has it still open', false],
])('a guest whose link asks for the login gets it again by the next one when they %s', async (_, goesBack) => {
  const app = await mountApp();
  // Repeating shows whether a visit remembered from one round keeps the login from opening in the
  // next.
  for (let links = 0; links < 3; links++) {
    await app.openLink(`${BRAND_CONFIG.BASE_HABIT}/x?isGeneric=true&targetRoute=SavedPaymentMethods`);
    await app.until(() => expect(app.stack().at(-1)).toBe('Auth'));
    // The next link then arrives while the login is still on top.
    if (!goesBack) continue;
    await act(async () => navigationRef.goBack());
    await app.until(() => expect(app.route()?.name).toBe('Home'));
  }
});
