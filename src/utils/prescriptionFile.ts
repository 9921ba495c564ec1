import type { IDownloadedFile } from '@/platform/pdf';

export const isDownloadAddress = (url: string): boolean => /^https?:\/\/\S+$/.test(url);

/** What a prescription is saved as. Each download gets a name of its own. */
export const prescriptionFile = (now = new Date()): IDownloadedFile => ({
  name: `Prescription_${Math.floor(now.getTime() + now.getSeconds() / 2)}.pdf`,
  description: 'Prescription Download',
});
