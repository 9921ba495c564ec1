import { round, sumBy } from 'es-toolkit';
import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import { html } from 'hono/html';

import { newCustomers } from '../../../customers.ts';
import type { PlacedOrder } from '../../../data/orders.ts';
import type { Person } from '../../../data/people.ts';
import { ordersOf } from '../../../orders.ts';
import { rupees } from '../../../rupees.ts';
import type { Feature, Site } from '../../../site.ts';
import { paymentModeOf } from '../orderRecords.ts';
import { page } from './layout.ts';

const SESSION = 'site_login';

/** The target may stand in the address unencoded, with a query and a fragment of its own, so only the page can read it. */
const goOnToTarget = html`<p id="note">One moment…</p>
  <script>
    const [, given = ''] = /[?&]rp=(.*)&isApp/.exec(location.href) ?? [];
    const asked = given.includes('/') ? given : new URLSearchParams('rp=' + given).get('rp');
    const target = asked && URL.parse(asked, location.origin);
    // Else the way back would end here, and lead forward again.
    if (target?.origin === location.origin) location.replace(target.href);
    else document.getElementById('note').textContent = 'This page cannot be opened.';
  </script>`;

function orderDetails(order: PlacedOrder, { firstName, lastName }: Person) {
  const { address, city, pincode } = order.address;
  const lines = order.lines.map(
    ({ product, quantity }) =>
      html`<tr>
        <td>${quantity} × ${product.title}</td>
        <td>${rupees(product.discountedPrice * quantity)}</td>
      </tr>`,
  );
  const subtotal = sumBy(order.lines, ({ product, quantity }) => product.discountedPrice * quantity);
  const rest = round(order.total - subtotal, 2);
  return html`<p>Ordered by ${firstName} ${lastName}</p>
    <h2>Status</h2>
    <p>${order.status}</p>
    <h2>Products</h2>
    <table>
      ${lines}
      ${
        rest !== 0 &&
        html`<tr>
          <td>Delivery and discounts</td>
          <td>${rupees(rest)}</td>
        </tr>`
      }
      <tr>
        <td><b>Total</b> (${paymentModeOf(order)})</td>
        <td><b>${rupees(order.total)}</b></td>
      </tr>
    </table>
    <h2>Delivery address</h2>
    <p>${address}, ${city} ${pincode}</p>
    <p><a href="/terms-of-service">Cancellations and refunds</a></p>`;
}

export const visitorOf = ({ shared }: Site, c: Context): Person | undefined =>
  shared(newCustomers).holderOf(c.req.query('t') || c.req.header('tljwt') || getCookie(c, SESSION));

/** The pages that know the customer, and the one through which the app hands over the login. */
export const customerPages: Feature = (site) => {
  const { brand, pages, shared } = site;
  const customers = shared(newCustomers);
  const orders = ordersOf(site);

  pages.get('/webviewIntermidiateTransfer.html', (c) => {
    const token = c.req.query('t') ?? '';
    // Without a good one it goes on as a guest, not as whoever came before.
    if (customers.holderOf(token)) setCookie(c, SESSION, token, { httpOnly: true, sameSite: 'Lax' });
    else deleteCookie(c, SESSION);
    c.header('referrer-policy', 'no-referrer');
    return c.html(page(brand, '', goOnToTarget));
  });

  pages.get('/orderdetails/:orderId', (c) => {
    c.header('cache-control', 'no-store');
    const customer = visitorOf(site, c);
    if (!customer) return c.html(page(brand, 'Please log in', html`<p>Only its owner can see an order.</p>`), 401);
    const order = orders.find(customer, c.req.param('orderId'));
    if (!order) return c.html(page(brand, 'No such order', html`<p>We could not find this order.</p>`), 404);
    return c.html(page(brand, `Order #${order.id}`, orderDetails(order, customer)));
  });
};
