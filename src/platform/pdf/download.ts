import { saveToLibraryAsync } from 'expo-media-library/legacy';
import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

import { Share } from '../share';
import type { DownloadOutcome, IDownloadedFile } from './types';

const FIRST_LEVEL_WITHOUT_PERMISSION = 33;
/** Android 10. Before it the download manager itself insists on the permission. */
const FIRST_LEVEL_WITH_FREE_DOWNLOADS = 29;

/** Android refuses a question while another stands, and the pages of a document are saved all at once. */
let question: Promise<string> | undefined;

/** Whether a download may be stored. Only older Androids ask. */
export async function requestStoragePermission(): Promise<boolean> {
  if (Platform.OS !== 'android' || Platform.Version >= FIRST_LEVEL_WITHOUT_PERMISSION) return true;
  question ??= PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE).finally(
    () => (question = undefined),
  );
  return (await question) === PermissionsAndroid.RESULTS.GRANTED;
}

/** The download manager refuses the app's own folders. It rejects on an error status by itself. */
async function saveToDownloads(url: string, { name, description }: IDownloadedFile, mime: string): Promise<void> {
  const needsPermission = Number(Platform.Version) < FIRST_LEVEL_WITH_FREE_DOWNLOADS;
  if (needsPermission && !(await requestStoragePermission())) throw new Error('The storage permission was refused.');
  const path = `${BlobUtil.fs.dirs.LegacyDownloadDir}/${name}`;
  const addAndroidDownloads = { useDownloadManager: true, notification: true, title: name, description, mime, path };
  await BlobUtil.config({ addAndroidDownloads }).fetch('GET', url);
}

async function saveToDocuments(url: string, { name }: IDownloadedFile): Promise<string> {
  const path = `${BlobUtil.fs.dirs.DocumentDir}/${name}`;
  const { status } = (await BlobUtil.config({ path }).fetch('GET', url)).info();
  if (status >= 200 && status < 300) return path;
  // The error page has been stored under the file's name.
  await BlobUtil.fs.unlink(path);
  throw new Error(`The download was answered with status ${status}.`);
}

/** Saves a document where the customer finds it. Rejects when it can't be had. */
export async function downloadPdf(url: string, file: IDownloadedFile): Promise<DownloadOutcome> {
  if (Platform.OS === 'android') {
    await saveToDownloads(url, file, 'application/pdf');
    return 'saved';
  }
  // The sheet takes the type and the name from the file, and offers "Save to Files".
  const isShared = await Share.open({ title: file.name, url: `file://${await saveToDocuments(url, file)}` });
  return isShared ? 'saved' : 'dismissed';
}

/** Saves a picture where the customer finds it: on an iPhone among their photos. Rejects when it can't. */
export async function downloadPicture(url: string, file: IDownloadedFile): Promise<void> {
  if (Platform.OS === 'android') return saveToDownloads(url, file, 'image/*');
  const path = await saveToDocuments(url, file);
  try {
    // The system asks for the permission to add, and for no more.
    await saveToLibraryAsync(`file://${path}`);
  } finally {
    await BlobUtil.fs.unlink(path);
  }
}
