import { shortCard } from '../../habits/homeCard.ts';
import type { Brand } from '../brands.ts';
import type { Product } from '../products.ts';
import { PRODUCTS } from '../products.ts';
import type { PagePart } from './pagePart.ts';

/** The one whose page ends with the customer's programme. */
export const productWithHabitCard = (brand: Brand): Product =>
  PRODUCTS[brand].findLast(({ isRx, stock, contents }) => !isRx && stock > 0 && contents.length === 0)!;

export const habits: PagePart = ({ brand, product, origin, customer, day }) => {
  const isShown = customer && day && day.tasks.length > 0 && product === productWithHabitCard(brand);
  return { widgets: [isShown && { type: 'HABIT_CARD', data: shortCard({ brand, origin, customer, day }) }] };
};
