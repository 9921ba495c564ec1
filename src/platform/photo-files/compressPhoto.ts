import { withTimeout } from 'es-toolkit';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

const LONGEST_SIDE = 1280;
const QUALITY = 0.5;
/** Milliseconds. The customer waits for it. */
const PATIENCE = 20_000;

async function compress(uri: string): Promise<string> {
  const context = ImageManipulator.manipulate(uri);
  const original = await context.renderAsync();
  const { width, height } = original;
  const photo =
    Math.max(width, height) > LONGEST_SIDE
      ? await context.resize(width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE }).renderAsync()
      : original;
  const { base64 } = await photo.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY, base64: true });
  if (!base64) throw new Error('The photo could not be read.');
  return base64;
}

/** The photo as a small JPEG, in base64. Rejects when the phone doesn't get it done. */
export const compressPhoto = (uri: string): Promise<string> => withTimeout(() => compress(uri), PATIENCE);
