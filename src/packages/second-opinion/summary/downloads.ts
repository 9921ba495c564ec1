import { toast } from '@/core/toast';
import { downloadPdf as savePdf, downloadPicture } from '@/platform/pdf';
import { isDownloadAddress, prescriptionFile } from '@/utils/prescriptionFile';

/** Both return at once. How it went, the customer learns from toasts. */
export function downloadPdf(url: string): void {
  toast('success', 'Downloading your PDF...');
  if (!isDownloadAddress(url)) return toast('warning', 'Failed to download PDF');
  savePdf(url, prescriptionFile()).then(
    (outcome) => outcome === 'saved' && toast('success', 'Prescription Downloaded Successfully.'),
    () => toast('warning', 'Error in downloading prescription'),
  );
}

export function downloadImage(url: string): void {
  toast('success', 'Downloading your prescription...');
  const name = `${Date.now()}-${url.split(/[?#]/)[0]?.split('/').at(-1)}`;
  downloadPicture(url, { name, description: 'Image' }).then(
    () => toast('success', 'Prescription downloaded successfully'),
    () => toast('warning', 'Failed to download prescription'),
  );
}
