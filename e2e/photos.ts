/*
 * Uploads a one-pixel picture through the app's own gallery choice and waits until one more tile
 * is filled.
 */
import type { Customer } from './journey.ts';

/** One grey pixel. */
const PIXEL = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mOcOXPmfwAFyALLGWfKGAAAAABJRU5ErkJggg==';
export const PHOTO = { name: 'crown.png', mimeType: 'image/png', buffer: Buffer.from(PIXEL, 'base64') };

/** Puts a photo from the gallery into the first empty tile. */
export async function addPhoto({ page, tap }: Pick<Customer, 'page' | 'tap'>): Promise<void> {
  const filled = page.getByLabel('canceluploadedImage').filter({ visible: true });
  const before = await filled.count();
  await tap('uploadImageTile');
  // Listening starts before the tap, or the chooser could open unnoticed.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), tap('Choose From Gallery')]);
  await chooser.setFiles(PHOTO);
  // Counted from 0: with 2 tiles filled before, `nth(2)` is the new third one.
  await filled.nth(before).waitFor();
}
