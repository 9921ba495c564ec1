import { range } from 'es-toolkit';

import { getCurrentBrand } from '@/config/brand';

import { productImage } from '../productImage';

const streak = (place: number) => ({ data: { streakCount: String(place), title: 'Days in a row' } });
const goal = (place: number) => ({ data: { title: `Goal ${place}`, completePercentage: place % 101 } });
const progress = (place: number) => ({ progress: 'Glasses of <b>water</b>', progressValue: `${place} of 200` });
const trust = (place: number) => ({
  state: { cards: [`${place} doctors`, 'Tested twice', 'Free returns'].map((label) => ({ label })) },
});
const restock = (place: number) => ({
  title: `Serum ${place}`,
  image: productImage('nutrition/hair-growth-serum'),
  timeLeft: place,
  timeContext: ' days left',
  buttonText: `Add ${place}`,
  successText: 'Added',
  action: 'ADD_TO_CART',
  actionData: { product: { sku: `${getCurrentBrand()}1001` } },
});

/** A page of 200 widgets: the properties of each, and its kind. */
export const CARDS = range(1, 201, 5).flatMap((place) => [
  { kind: 'RESTOCK' as const, props: restock(place) },
  { kind: 'STREAK' as const, props: streak(place + 1) },
  { kind: 'GOAL' as const, props: goal(place + 2) },
  { kind: 'PROGRESS' as const, props: progress(place + 3) },
  { kind: 'TRUST' as const, props: trust(place + 4) },
]);
