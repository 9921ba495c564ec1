import { File } from 'expo-file-system';
import { Platform } from 'react-native';

import type { ILocalFile } from './types';

/** In bytes. */
export const fileSize = async (uri: string): Promise<number> => new File(uri).size;

/** The phone reads the file itself when the form is sent. */
export async function appendFile(form: FormData, field: string, { uri, name, type }: ILocalFile): Promise<void> {
  const part = { uri: Platform.OS === 'android' ? uri : uri.replace('file://', ''), type, name, path: uri };
  form.append(field, part as unknown as Blob);
}
