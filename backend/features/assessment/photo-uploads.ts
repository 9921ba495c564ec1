import type { Context } from 'hono';

import { ok, refuse } from '../../answers.ts';
import { newAppointments } from '../../appointments.ts';
import { newCustomers } from '../../customers.ts';
import { photoPages } from '../../data/assessment/photoPages.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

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
  function receive(c: Context, token: string, arePhotos: boolean, receipt: object) {
    const own = appointments.of(customers.whoAsks(c)?.id ?? '').find(({ scheduleToken }) => scheduleToken === token);
    if (token && !own) return refuse(c, 404, NOT_YOURS);
    if (!arePhotos) return refuse(c, 400, NO_PHOTO);
    if (own) own.stage = 'IMAGE_UPLOAD_COMPLETED';
    return ok(c, { uploaded: true, ...receipt });
  }

  api.get('/consult/ruro/image-upload-data', (c) => ok(c, photoPages(brand, new URL(c.req.url).origin)));

  api.post('/consult/v2/upload-images', async (c) => {
    const parts = [(await c.req.parseBody({ all: true })).files ?? []].flat();
    const files = parts.filter(isPhoto).map(({ name, type, size }) => ({ name, type, size }));
    return receive(c, c.req.query('scheduleToken') ?? '', files.length > 0 && parts.every(isPhoto), { files });
  });

  api.post('/utility/multiple-image-upload', record, (c) => {
    const { images, scheduleToken } = c.req.valid('json');
    const count = Array.isArray(images) && images.every(isPhotoText) ? images.length : 0;
    return receive(c, textOf(scheduleToken), count > 0, { count });
  });
};
