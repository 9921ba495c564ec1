import { address, either, list, needed, number, record, type Shaped, table, text } from '@/core/shape';

export const reviewPhoto = record({
  id: text,
  image: needed(address),
  altText: text,
  /** The key of its review in the table that comes with it. */
  reviewId: text,
  /** Its own number, for screen readers. */
  index: text,
});
export type ReviewPhoto = Shaped<typeof reviewPhoto>;

/** A date-time text, or milliseconds. */
const dateTime = either((input) => (typeof input === 'number' ? number(input) : undefined), text);

export const reviewRecord = record({
  id: text,
  /** Out of 5. */
  rating: number,
  title: text,
  /** Markup that anybody can have written. */
  body: text,
  author: text,
  dateCreated: dateTime,
  adminReply: text,
  images: list(reviewPhoto),
  /** What it was written for, where that is another product. */
  originalProduct: record({ imageUrl: address, name: text }),
});
export type ReviewRecord = Shaped<typeof reviewRecord>;

export const reviewsMap = table(reviewRecord);
export type ReviewsMap = Shaped<typeof reviewsMap>;
