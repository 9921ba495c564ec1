/*
 * Serves the texts of the consult tab, its content page and the progress tracker. The two routes
 * for customers read the same shared appointments and the site's orders, keep what belongs to the
 * customer in the request context, and turn it into cards. Image addresses are built on the origin
 * of the request, so they point back to the host that was asked.
 */
import type { Sent } from '@/core/shape';
import type { progressTrackerData } from '@/shared/appointments/ProgressTrackerContainer/shape';

import { ok } from '../../answers.ts';
import { newAppointments } from '../../appointments.ts';
import { newCustomers } from '../../customers.ts';
import { appointmentCard, formCard, prescriptionCard } from '../../data/consulting/consultCards.ts';
import { consultPage, daConfig } from '../../data/consulting/consultPage.ts';
import { prescriptionOf } from '../../data/consulting/prescriptions.ts';
import type { PlacedOrder } from '../../data/orders.ts';
import { NEHA } from '../../data/people.ts';
import { PRODUCTS } from '../../data/products.ts';
import { ordersOf } from '../../orders.ts';
import type { Feature } from '../../site.ts';

const STAGES = ['Placed', 'Confirmed', 'Shipped', 'Delivered'];
/**
 * Decides which orders the tracker shows when the request names none. 'Placed' and 'Delivered' are
 * not in it, so orders with these states appear only when asked for by id.
 */
const UNDER_WAY: readonly string[] = ['Awaiting prescription', 'Confirmed', 'Shipped'];

/**
 * A stage is complete up to and including the current status: 'Shipped' has index 2, so the first
 * three are complete and 'Delivered' is not. A status outside `STAGES`, such as 'Awaiting
 * prescription', gives -1, which is raised to 0 and leaves just 'Placed' complete.
 */
const orderCard = ({ id, status }: PlacedOrder, origin: string) => ({
  type: 'ORDER',
  titleSection: { title: `Order <b>${id}</b>`, subTitle: status },
  progressStages: STAGES.map((title, index) => ({
    id: title,
    title,
    isComplete: index <= Math.max(0, STAGES.indexOf(status)),
  })),
  progressIcon: { default: `${origin}/images/icons/parcel.svg` },
});

/** The consult tab, its texts, and the row of orders and appointments on the habit home. */
export const consultHome: Feature = (site) => {
  const { api, brand, shared } = site;
  const customers = shared(newCustomers);
  const appointments = shared(newAppointments);
  const orders = ordersOf(site);

  api.get('/page/ruro/da-config', (c) => ok(c, daConfig(new URL(c.req.url).origin)));

  api.get('/user/content', customers.only, (c) => {
    const { origin } = new URL(c.req.url);
    const customer = c.get('customer');
    const own = appointments.of(customer.id);
    // May be missing. The page then gets no `pdfUrl`, and the list below gets no prescription
    // card.
    const rx = prescriptionOf(customer, PRODUCTS[brand], origin);
    const hasOrders = orders.ownedBy(customer).length > 0;
    return ok(c, {
      ...consultPage({ origin, customer, hasOrders, hasAppointment: own.length > 0, pdfUrl: rx?.prescription.pdfUrl }),
      actionCards: [
        ...own.map((appointment) => appointmentCard(appointment, origin)),
        ...(rx ? [prescriptionCard(origin, rx.doctor.name, rx.diagnosis, rx.prescription.pdfUrl)] : []),
        ...(customer.id === NEHA.id ? [formCard(origin)] : []),
      ],
    });
  });

  api.get('/consult/progress-tracker', customers.only, (c) => {
    const { origin } = new URL(c.req.url);
    const customer = c.get('customer');
    const orderId = c.req.query('orderId');
    // Ownership is applied before the id, so the id of somebody else's order gives an empty list.
    // A named order is shown whatever its status.
    const shown = orders
      .ownedBy(customer)
      .filter(({ id, status }) => (orderId ? id === orderId : UNDER_WAY.includes(status)));
    return ok(c, {
      staticData: {
        accordionOpenInitially: true,
        accordianTitle: 'Your orders and consultations',
        accordianIconUp: `${origin}/images/fold-up.svg`,
        accordianIconDown: `${origin}/images/fold-down.svg`,
      } satisfies Sent<typeof progressTrackerData>['staticData'],
      cards: [
        ...appointments.of(customer.id).map((it) => ({ ...appointmentCard(it, origin), isCardInList: true })),
        ...shown.map((order) => orderCard(order, origin)),
      ],
    });
  });
};
