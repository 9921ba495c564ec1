import { createPhone } from '@testing/phone';

import { createBackend } from '../../app.ts';
import { MEERA, TARA } from '../../data/people.ts';

test.each(['ZV', 'RV', 'YL'] as const)(
  '%s fills the cart of a prescription for its patient alone, and once',
  async (brand) => {
    const { ask, logIn } = createPhone(createBackend({ brand }));
    const { data } = await ask('POST', 'consult/get-prescription', { scheduleToken: 'rx-1001' });
    const { referenceNo } = data!.prescription as { referenceNo: string };
    const fill = () => ask('POST', 'consult/rx-cart', { appointment_id: referenceNo.split('-')[2], doctor: true });

    await logIn(TARA.phoneNumber);
    expect(await fill()).toMatchObject({ isError: true });
    await logIn(MEERA.phoneNumber);
    await fill();
    expect(await fill()).toMatchObject({ data: { success: true } });
    expect((await ask('GET', 'cart/V2')).data).toMatchObject({ totalItems: 3 });
  },
);
