import type { Context } from 'hono';

import { ok, refuse } from '../answers.ts';
import { newAppointments } from '../appointments.ts';
import { newCustomers } from '../customers.ts';
import { photoPages } from '../data/assessment/photoPages.ts';
import { record, textOf } from '../requests.ts';
import type { Feature } from '../site.ts';

const NO_PHOTO = 'Please add a photo.';
const NOT_YOURS = 'We could not find this appointment.';

const isPhoto = (part: unknown): part is File =>
  part instanceof File && part.size > 0 && part.type.startsWith('image/') && /.\.\w+$/.test(part.name);

const isPhotoText = (image: unknown) => typeof image === 'string' && /^data:image\/\w+;base64,./.test(image);

/** Photos for the doctor. The answers tell what has arrived. */
export const photoUploads: Feature = ({ api, brand, shared }) => {
  const customers = shared(newCustomers);
  const appointments = shared(newAppointments);

  /** Photos without a token belong to no appointment, and anybody may send them. */
  function mayUse(c: Context, token: string): boolean {
    const customer = customers.whoAsks(c);
    return !token || (!!customer && appointments.of(customer.id).some(({ scheduleToken }) => scheduleToken === token));
  }

  api.get('/consult/ruro/image-upload-data', (c) => ok(c, photoPages(brand, new URL(c.req.url).origin)));

  api.post('/consult/v2/upload-images', async (c) => {
    if (!mayUse(c, c.req.query('scheduleToken') ?? '')) return refuse(c, 404, NOT_YOURS);
    const { files = [] } = await c.req.parseBody({ all: true });
    const parts = [files].flat();
    if (parts.length === 0 || !parts.every(isPhoto)) return refuse(c, 400, NO_PHOTO);
    return ok(c, { uploaded: true, files: parts.map(({ name, type, size }) => ({ name, type, size })) });
  });

  api.post('/utility/multiple-image-upload', record, (c) => {
    const { images, scheduleToken } = c.req.valid('json');
    if (!mayUse(c, textOf(scheduleToken))) return refuse(c, 404, NOT_YOURS);
    if (!Array.isArray(images) || images.length === 0 || !images.every(isPhotoText)) return refuse(c, 400, NO_PHOTO);
    return ok(c, { uploaded: true, count: images.length });
  });
};
