import type { Picture } from './picture.ts';

export const threeDots = (): Picture => ({
  width: 24,
  height: 24,
  content: [5, 12, 19].map((y) => `<circle cx="12" cy="${y}" r="2" fill="#666666"/>`).join(''),
});

export const whiteStar = (): Picture => ({
  width: 24,
  height: 24,
  content: '<path d="M12 1L15.3 8.3L23 9.1L17.2 14.4L18.9 22L12 18.1L5.1 22L6.8 14.4L1 9.1L8.7 8.3Z" fill="#FFFFFF"/>',
});
