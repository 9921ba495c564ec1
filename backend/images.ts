import { Hono } from 'hono';

import type { Brand } from './data/brands.ts';
import { BRANDS, categoryName } from './data/brands.ts';
import { KITS } from './data/offers.ts';
import { PRODUCTS } from './data/products.ts';
import { TESTIMONIALS } from './data/testimonials.ts';
import { chevron, noAddresses, shield, truck } from './pictures/addressPictures.ts';
import { threeDots, whiteStar } from './pictures/appointmentPictures.ts';
import { categoryTile, shopBanner, testimonial } from './pictures/cards.ts';
import { consultBanner, stethoscope } from './pictures/consultTab.ts';
import { emptyCart } from './pictures/emptyCart.ts';
import { coachMark, foldArrow, habitBanner } from './pictures/habitPages.ts';
import { icon, tickedBox } from './pictures/icons.ts';
import { checkoutBadge, lostWay, person, update, warningSign, welcome } from './pictures/illustrations.ts';
import { overlayPictures } from './pictures/overlayPictures.ts';
import { magnifier, namePlate, plainCard, waitingPhone } from './pictures/paymentMarks.ts';
import { friends, portrait } from './pictures/people.ts';
import { assessmentBanner, PHOTO_EXAMPLES, upArrow } from './pictures/photoExamples.ts';
import type { Picture } from './pictures/picture.ts';
import { toSvg } from './pictures/picture.ts';
import { productMedium } from './pictures/productMedium.ts';
import { product } from './pictures/products.ts';
import { reviewPhoto } from './pictures/reviewPhoto.ts';
import { risingArrow, searchBanner, trolley } from './pictures/searchPictures.ts';
import { speechBubble } from './pictures/speechBubble.ts';
import { wordMark } from './pictures/wordMark.ts';

/** "tr=w-400" asks for a width of 400; a wish we don't know counts as none. */
const widthAsked = (wish = '') => Number(/(?:^|,)w-([1-9]\d{0,3})(?:,|$)/.exec(wish)?.[1]) || undefined;

/** "beard-growth-oil" is the file of "Beard Growth Oil". */
const titleOf = (file: string) =>
  file.replaceAll('-', ' ').replaceAll(/(^|\s)\S/g, (beginning) => beginning.toUpperCase());

/** The pictures of a brand. */
export function images(brand: Brand): Hono {
  const { colour, categories } = BRANDS[brand];
  const drawings: Readonly<Record<string, () => Picture>> = {
    logo: () => wordMark(brand),
    update: () => update(colour),
    'empty-cart': () => emptyCart(colour),
    'page-error': () => lostWay(colour),
    warning: warningSign,
    'back-arrow': () => icon('back', colour)!,
    login: () => welcome(colour),
    close: () => icon('close', colour)!,
    'close-red': () => icon('close-red', colour)!,
    'sample-product': () => product({ brand, name: 'Daily Care', colour }),
    gokwik: checkoutBadge,
    'search-cart': () => trolley(colour),
    trending: risingArrow,
    chevron,
    shield,
    card: plainCard,
    magnifier,
    more: threeDots,
    star: whiteStar,
    'cred-logo': () => namePlate('cred')!,
    'cred-badge': () => namePlate('cred')!,
    'cred-waiting': () => waitingPhone(colour),
    truck: () => truck(colour),
    'no-addresses': () => noAddresses(colour),
    doctor: () => portrait('dr-ananya-rao'),
    'doctor-cut-out': () => portrait('dr-ananya-rao', { isCutOut: true }),
    friends: () => friends(['farah-khan', 'rohan-deshpande', 'arjun-menon']),
    'coach-active': () => coachMark(colour, colour),
    'coach-inactive': () => coachMark('#666666', 'none'),
    'habit-banner': () => habitBanner(colour),
    'fold-up': () => foldArrow('up'),
    'fold-down': () => foldArrow('down'),
    ...PHOTO_EXAMPLES,
    ...overlayPictures(colour),
    'up-arrow': upArrow,
    'ticked-box': () => tickedBox(colour),
    'assessment-banner': () => assessmentBanner(colour),
    'consult-banner': () => consultBanner(colour),
    'consult-active': () => stethoscope(colour, colour),
    'consult-inactive': () => stethoscope('#666666', 'none'),
    'doctors-active': () => speechBubble(colour, colour),
    'doctors-inactive': () => speechBubble('#666666', 'none'),
    'profile-active': () => person(colour, colour),
    'profile-inactive': () => person('#666666', 'none'),
  };

  const show = (picture: Picture, wish?: string) =>
    new Response(toSvg(picture, widthAsked(wish)), { headers: { 'content-type': 'image/svg+xml' } });

  return new Hono()
    .get('/broken.svg', (c) => c.text('This picture always fails.', 500))
    .get('/:file{[^/]+\\.svg}', (c) => {
      const name = c.req.param('file').slice(0, -4);
      return Object.hasOwn(drawings, name) ? show(drawings[name]!(), c.req.query('tr')) : c.notFound();
    })
    .get('/icons/:file{[^/]+\\.svg}', (c) => {
      const picture = icon(c.req.param('file').slice(0, -4), colour);
      return picture ? show(picture, c.req.query('tr')) : c.notFound();
    })
    .get('/marks/:file{[^/]+\\.svg}', (c) => {
      const picture = namePlate(c.req.param('file').slice(0, -4));
      return picture ? show(picture, c.req.query('tr')) : c.notFound();
    })
    .get('/search-banner/:file{[^/]+\\.svg}', (c) => {
      const category = c.req.param('file').slice(0, -4);
      if (!Object.hasOwn(categories, category)) return c.notFound();
      return show(searchBanner(categoryName(category), colour), c.req.query('tr'));
    })
    .get('/banners/own-kit.svg', (c) => {
      const pack = product({ brand, name: 'Your Kit', colour });
      const most = Math.max(...KITS.map(({ percent }) => percent));
      return show(
        shopBanner(['Your kit, your way', `Pick products, save up to ${most}%`], colour, pack),
        c.req.query('tr'),
      );
    })
    .get('/product-media/:key/:file{[^/]+\\.svg}', (c) => {
      const picture = productMedium(brand, c.req.param('key'), c.req.param('file').slice(0, -4));
      return picture ? show(picture, c.req.query('tr')) : c.notFound();
    })
    .get('/review-photos/:key/:file{\\d+\\.svg}', (c) => {
      const shown = PRODUCTS[brand].find(({ urlKey }) => urlKey === c.req.param('key'));
      if (!shown) return c.notFound();
      const pack = product({ brand, name: shown.title, colour: categories[shown.category]! });
      return show(reviewPhoto(pack, Number.parseInt(c.req.param('file'), 10)), c.req.query('tr'));
    })
    .get('/people/:file{[^/]+\\.svg}', (c) => show(portrait(c.req.param('file').slice(0, -4)), c.req.query('tr')))
    .get('/categories/:file{[^/]+\\.svg}', (c) => {
      const category = c.req.param('file').slice(0, -4);
      const example = PRODUCTS[brand].find((it) => it.category === category);
      if (!example) return c.notFound();
      const tint = categories[category]!;
      const pack = product({ brand, name: example.title, colour: tint });
      return show(categoryTile(categoryName(category), tint, pack), c.req.query('tr'));
    })
    .get('/testimonials/:file{[^/]+\\.svg}', (c) => {
      const key = c.req.param('file').slice(0, -4);
      if (!Object.hasOwn(TESTIMONIALS, key)) return c.notFound();
      const { name, lines } = TESTIMONIALS[key]!;
      return show(testimonial(lines, name, colour, portrait(key)), c.req.query('tr'));
    })
    .get('/products/:category/:file{[^/]+\\.svg}', (c) => {
      const category = c.req.param('category');
      if (!Object.hasOwn(categories, category)) return c.notFound();
      const key = c.req.param('file').slice(0, -4);
      const name = PRODUCTS[brand].find(({ urlKey }) => urlKey === key)?.title ?? titleOf(key);
      return show(product({ brand, name, colour: categories[category]! }), c.req.query('tr'));
    });
}
