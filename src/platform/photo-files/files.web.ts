import type { ILocalFile } from './types';

const read = async (uri: string) => (await fetch(uri)).blob();

export const fileSize = async (uri: string): Promise<number> => (await read(uri)).size;

/** A browser would send anything but a blob as its text. */
export async function appendFile(form: FormData, field: string, { uri, name, type }: ILocalFile): Promise<void> {
  const content = await read(uri);
  form.append(field, content.slice(0, content.size, type), name);
}
