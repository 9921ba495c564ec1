/*
 * Turns picked photos into what an upload sends: file sizes for the events, a multipart form with
 * the files untouched, or compressed texts for a JSON body. The helpers are independent of each
 * other and keep no state.
 */
import { sum } from 'es-toolkit';

import type { PickedImage } from '@/lumo/src/components/common/IASingleImageUpload';
import { appendFile, compressPhoto, fileSize } from '@/platform/photo-files';

import { BASE64_PREFIX } from './constants';

const MEBIBYTE = 1024 * 1024;

/** In MiB. */
export async function sizesOf(photos: readonly PickedImage[]) {
  // A photo without a `uri` has no file to measure and is skipped. Two files of 524,288 bytes give
  // a total of 1 and the texts '0.5' and '0.5'.
  const sizes = await Promise.all(
    photos.filter(({ uri }) => uri).map(async ({ uri }) => (await fileSize(uri)) / MEBIBYTE),
  );
  return { totalImagesSize: sum(sizes), uploadedImagesSize: sizes.map(String) };
}

/** The files as they were picked. A part without a name wouldn't count as a file. */
export async function formOf(photos: readonly PickedImage[]): Promise<FormData> {
  const form = new FormData();
  // One after another, so that the parts keep the order of the photos.
  for (const { id, uri, fileName, fileType } of photos) {
    const type = fileType || 'image/jpeg';
    await appendFile(form, 'files', { uri, type, name: fileName || `photo-${id}.${type.split('/').at(-1)}` });
  }
  return form;
}

export const compressedTextsOf = (photos: readonly PickedImage[]): Promise<string[]> =>
  Promise.all(photos.map(async ({ uri }) => BASE64_PREFIX + (await compressPhoto(uri))));
