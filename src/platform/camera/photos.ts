import { type ImagePickerOptions, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

export interface IPhoto {
  /** Address on the phone. */
  uri: string;
  fileName?: string;
  /** "image/jpeg" */
  fileType?: string;
}

const ONE_PHOTO: ImagePickerOptions = { mediaTypes: ['images'] };

/** Null when the customer backs out. Rejects when they don't let the app use the camera. */
export async function pickPhoto({ isCamera }: { isCamera: boolean }): Promise<IPhoto | null> {
  const { assets } = await (isCamera ? launchCameraAsync : launchImageLibraryAsync)(ONE_PHOTO);
  const photo = assets?.[0];
  return photo ? { uri: photo.uri, fileName: photo.fileName ?? undefined, fileType: photo.mimeType } : null;
}
