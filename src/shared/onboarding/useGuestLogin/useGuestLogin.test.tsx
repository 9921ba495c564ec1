/*
 * Drives the mounted app as a guest through tabs, links and the back button, and reads the route
 * and the stack that result. Together the tests tell a return from the login, which ends on the
 * home tab, from a new visit, which opens the login again.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { standInBackButton } from '@testing/backButton';
import { mountApp } from '@testing/mountApp';

const pressBackButton = standInBackButton();

test.each(['Coach', 'Consult'])(
  'the back key leads a guest out of the login for "%s", and not to it again',
  async (tab) => {
    const app = await mountApp();
    await fireEvent.press(await screen.findByLabelText(new RegExp(`^${tab}, tab`)));
    await screen.findByText('Get OTP');
    // The second press proves that nothing is left beneath the home tab that could lead to the
    // login.
    for (let press = 0; press < 2; press += 1) {
      await pressBackButton();
      await app.pass(1000);
      expect([app.stack(), app.route()?.name]).toEqual([['Root'], 'Home']);
    }
  },
);

test('a guest whom a link leads out of the login gets it again with the next press of the tab', async () => {
  const app = await mountApp();
  const pressTab = async () => fireEvent.press(await screen.findByLabelText(/^Coach, tab/));
  await pressTab();
  await screen.findByText('Get OTP');
  await app.openLink('zorvan://shop');
  await app.until(() => expect(app.route()?.name).toBe('Shop'));
  await pressTab();
  await screen.findByText('Get OTP');
});

test('a guest who follows a link to the tab twice stands before the login both times', async () => {
  const app = await mountApp();
  // Each link brings new params, so the second round doesn't count as coming back.
  for (let time = 0; time < 2; time += 1) {
    await app.openLink('zorvan://consult');
    await app.pass(1000);
    expect(app.stack()).toEqual(['Root', 'Auth']);
  }
});
