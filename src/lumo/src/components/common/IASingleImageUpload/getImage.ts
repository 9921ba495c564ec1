import { noop } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { type IPhoto, pickPhoto, requestCameraPermission } from '@/platform/camera';

export interface PickedImage extends IPhoto {
  /** Tells this pick from all others. */
  id: string;
  /** The slot that the photo is for. */
  data?: unknown;
}

interface IPick {
  data?: unknown;
  setSelectedImage?: (image: PickedImage) => void;
  onImagesSubmit?: (image: PickedImage) => void;
  isCamera?: boolean;
}

/** Lets the customer pick one photo. Backing out, or not letting the app use the camera, changes nothing. */
export async function getImage({
  data = {},
  setSelectedImage = noop,
  onImagesSubmit = noop,
  isCamera = false,
}: IPick): Promise<void> {
  try {
    if (isCamera) await requestCameraPermission();
    const photo = await pickPhoto({ isCamera });
    if (!photo) return;
    const image = { ...photo, id: String(Date.now()), ...((data || data === 0) && { data }) };
    setSelectedImage(image);
    onImagesSubmit(image);
  } catch (error) {
    logError(error, { context: 'getImage', isCamera });
  }
}
