import { withTimeout } from 'es-toolkit';
import { Directory, File, Paths } from 'expo-file-system';

const PATIENCE = 10_000;

/** The phone takes a picture only from a file, and tells its kind by the ending. */
function fileNameOf(address: string): string {
  const ending = /\.(jpe?g|gif)(\?|$)/i.exec(address)?.[1] ?? 'png';
  return `${address.replaceAll(/\W+/g, '-').slice(-120)}.${ending}`;
}

/** Where the picture lies on the phone. The cache may be emptied before a reminder is due, so it isn't there. */
export async function keepPicture(address: string): Promise<string> {
  const folder = new Directory(Paths.document, 'reminder-pictures');
  const file = new File(folder, fileNameOf(address));
  if (file.exists) return file.uri;
  folder.create({ idempotent: true });
  // A download that breaks off must not pass for the picture next time.
  const download = new File(Paths.cache, file.name);
  await withTimeout(() => File.downloadFileAsync(address, download, { idempotent: true }), PATIENCE);
  await download.move(file);
  return file.uri;
}
