import { noop } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { toast } from '@/core/toast';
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

/** Lets the customer pick one photo. Whoever has forbidden the camera hears nothing of it from the phone. */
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
    toast('warning', 'We couldn’t get a photo. Please check what your phone’s settings let the app use.');
  }
}
