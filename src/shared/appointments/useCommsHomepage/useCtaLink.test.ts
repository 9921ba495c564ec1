import { withSource } from './useCtaLink';

test.each([
  ['https://zorvan.example/rx?id=7', 'https://zorvan.example/rx?id=7&source=HabitHome'],
  ['/orderdetails/7', '/orderdetails/7?source=HabitHome'],
  ['/rx?id=7#top', '/rx?id=7&source=HabitHome#top'],
  ['rx?id=7', undefined],
])('%s with its source is %s', (url, expected) => expect(withSource(url, 'HabitHome')).toBe(expected));
