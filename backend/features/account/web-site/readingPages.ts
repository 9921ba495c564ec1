import { html } from 'hono/html';

import { BRANDS } from '../../../data/brands.ts';
import { PRODUCTS } from '../../../data/products.ts';
import type { Feature } from '../../../site.ts';
import { page } from './layout.ts';

const sections = (texts: Readonly<Record<string, string>>) =>
  html`${Object.entries(texts).map(
    ([heading, text]) =>
      html`<h2>${heading}</h2>
        <p>${text}</p>`,
  )}`;

/** The blog, the terms and the privacy policy. */
export const readingPages: Feature = ({ brand, pages }) => {
  const { name } = BRANDS[brand];

  pages.get('/blog/', (c) => {
    const links = PRODUCTS[brand]
      .slice(0, 5)
      .map(({ urlKey, title }) => html`<p><a href="/blog/${urlKey}">All about ${title}</a></p>`);
    return c.html(page(brand, `The ${name} blog`, html`${links}`));
  });

  pages.get('/blog/:slug', (c) => {
    const product = PRODUCTS[brand].find(({ urlKey }) => urlKey === c.req.param('slug'));
    if (!product) return c.html(page(brand, 'This article has moved', html`<a href="/blog/">All articles</a>`), 404);
    const article = sections({
      'What it does': product.details,
      'How to use it': product.usage,
      'When to expect a change': 'Give a new routine eight to twelve weeks, and ask a doctor if anything feels wrong.',
    });
    return c.html(page(brand, `All about ${product.title}`, html`${article}<a href="/blog/">All articles</a>`));
  });

  pages.get('/terms-of-service', (c) => {
    const terms = sections({
      'Your account': `You need to be 18 or older to order from ${name}. Keep your one-time passwords to yourself.`,
      Orders: 'An order can be cancelled until it is delivered. Refunds reach your bank in 5 to 7 working days.',
      Prescriptions: 'Some products are sent only after a doctor has found them suitable for you.',
    });
    return c.html(page(brand, 'Terms of Service', terms));
  });

  pages.get('/privacy-policy', (c) => {
    const policy = sections({
      'What we keep': 'Your name, phone number, addresses and orders, and what you tell our doctors.',
      'Who sees it': 'Couriers see your address, doctors your health answers. We sell nothing about you.',
      'Your choice': 'You can delete your account in the app at any time.',
    });
    return c.html(page(brand, 'Privacy Policy', policy));
  });
};
