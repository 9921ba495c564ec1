import { fetchPdf } from './fetchPdf';
import type { DownloadOutcome, IDownloadedFile } from './types';

/** A browser begins to read the file some time after the click, and doesn't say when it has finished. */
const KEPT_FOR_MS = 60_000;

export const requestStoragePermission = async (): Promise<boolean> => true;

function saveAs(file: Blob, name: string): void {
  const href = URL.createObjectURL(file);
  Object.assign(document.createElement('a'), { href, download: name }).click();
  setTimeout(() => URL.revokeObjectURL(href), KEPT_FOR_MS);
}

export async function downloadPdf(url: string, { name }: IDownloadedFile): Promise<DownloadOutcome> {
  saveAs(await fetchPdf(url), name);
  return 'saved';
}

export async function downloadPicture(url: string, { name }: IDownloadedFile): Promise<void> {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The picture was answered with status ${answer.status}.`);
  saveAs(await answer.blob(), name);
}
