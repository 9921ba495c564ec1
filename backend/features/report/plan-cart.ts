import type { Sent } from '@/core/shape';
import type { appointment } from '@/screens/report/hand-off/useGetAppointmentDetails';
import type { prescriptionRecord } from '@/screens/report/plan-cart/prescriptionRequest';

import { ok, refuse } from '../../answers.ts';
import { newAppointments } from '../../appointments.ts';
import { cartsOf } from '../../cart/carts.ts';
import { newCustomers } from '../../customers.ts';
import { titleOfField } from '../../data/consulting/doctors.ts';
import { planCartTexts } from '../../data/consulting/planCartTexts.ts';
import { prescribedPlans, prescriptionFor } from '../../data/consulting/prescribedPlans.ts';
import { record } from '../../requests.ts';
import type { Feature } from '../../site.ts';

/** The way from a consultation to the cart of its prescription. */
export const planCart: Feature = (site) => {
  const { api, brand, shared } = site;
  const customers = shared(newCustomers);
  const appointments = shared(newAppointments);
  const { cartOf, changeCart } = cartsOf(site);
  const plans = prescribedPlans(brand);

  api.get('/page/ruro/static/rx_cart', (c) => ok(c, planCartTexts(new URL(c.req.url).origin)));

  // For guests too: the app asks before the login.
  api.post('/consult/get-prescription', record, (c) => {
    const plan = plans.find(({ scheduleToken }) => scheduleToken === c.req.valid('json').scheduleToken);
    if (!plan) return refuse(c, 200, 'We could not find this prescription.');
    return ok(c, prescriptionFor(plan, new URL(c.req.url).origin) satisfies Sent<typeof prescriptionRecord>);
  });

  api.post('/consult/rx-cart', customers.only, record, (c) => {
    const plan = plans.find(({ appointmentId }) => appointmentId === c.req.valid('json').appointment_id);
    if (plan?.patient.id !== c.get('customer').id) return refuse(c, 403, 'No prescription exists for this user');
    const cart = cartOf(c);
    const missing = plan.products.filter(({ sku }) => !cart.basket.has(sku));
    const refusal = changeCart(
      cart,
      missing.map(({ sku }) => ({ action: 'add', qty: 1, sku })),
    );
    return ok(c, { success: !refusal }, refusal);
  });

  // Without a token, the caller's next one.
  api.post('/consult/get-appointment-details', customers.only, record, (c) => {
    const asked = c.req.valid('json').scheduleToken;
    const found = appointments.of(c.get('customer').id).find((it) => !asked || it.scheduleToken === asked);
    if (!found) return ok(c, {});
    const { appointmentId, scheduleToken, categories, date, slot: time, doctor, language } = found;
    const category = titleOfField(categories[0]!).toLowerCase();
    const details = { appointmentId, scheduleToken, category, date, time, doctor, language };
    return ok(c, details satisfies Sent<typeof appointment>);
  });
};
