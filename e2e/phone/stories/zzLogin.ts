/*
 * Walks the login up to the details form and measures the fields on both screens. Each shown field
 * is focused, the phone's clock is moved on by 800, and the field's box is noted beside the
 * keyboard's top. The notes leave through the error thrown at the end, so the story fails even
 * when each step succeeds.
 */
import { story } from '../story.ts';
import { isField } from '../view.ts';

story('zz the login of a tour', async ({ goTo, phone, see, tap }) => {
  await goTo('OnboardingScreen', { flowId: 'welcome' });
  await tap('English');
  await tap('Submit');
  await tap('Log in');
  await see('Get OTP');
  const said: string[] = [];
  const views: any = (phone as any).views;
  async function look(label: string) {
    for (const field of phone.controls.shown().filter(isField)) {
      phone.controls.focus(field);
      await phone.clock.pass(800);
      phone.inspect();
      const box = views?.boxOf?.(field);
      said.push([phone.device.platform, label, field.props.testID, JSON.stringify(box), (phone.controls as any).keyboardTop()].join(' '));
    }
  }
  await look('phone');
  phone.controls.type(phone.controls.shown().filter(isField)[0]!, '9000000078');
  await tap('Get OTP');
  await see('Proceed');
  await phone.clock.pass(800);
  await look('details');
  throw new Error(said.join('\n'));
});
