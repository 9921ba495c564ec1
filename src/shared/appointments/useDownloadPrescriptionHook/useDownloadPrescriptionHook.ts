import { useState } from 'react';

import { logError } from '@/core/errors/logError';
import { showAlert } from '@/platform/alert';
import { downloadPdf, requestStoragePermission } from '@/platform/pdf';
import { isDownloadAddress, prescriptionFile } from '@/utils/prescriptionFile';

const DOWNLOAD_FAILED = 'Error in downloading prescription';

function useDownloadPdf(url: string) {
  async function onDownloadPdf(): Promise<void> {
    if (!isDownloadAddress(url)) return showAlert(DOWNLOAD_FAILED);
    const outcome = await downloadPdf(url, prescriptionFile()).catch(() => 'failed' as const);
    if (outcome !== 'dismissed')
      showAlert(outcome === 'saved' ? 'Prescription Downloaded Successfully.' : DOWNLOAD_FAILED);
  }
  return { onDownloadPdf };
}

function useCheckPermissions({ message, url }: { message: string; url: string }) {
  const { onDownloadPdf } = useDownloadPdf(url);
  const handlePermission = (): Promise<void> =>
    requestStoragePermission().then((isGranted) => (isGranted ? onDownloadPdf() : showAlert(message)), logError);
  return { handlePermission };
}

/** Saves a prescription's file on the phone, and follows its viewer. The customer is told how both went. */
export function useDownloadPrescriptionHook(fileUrl = '') {
  const [isLoading, setIsLoading] = useState(true);
  const { handlePermission } = useCheckPermissions({
    message: 'You need to give storage permission to download the file',
    url: fileUrl,
  });
  return {
    state: { file: fileUrl, isLoading },
    actions: {
      handleOnDownloadPrescription: handlePermission,
      handleOnPdfLoadComplete: (): void => setIsLoading(false),
      handleOnErrorLoadingPdf: (): void => {
        setIsLoading(false);
        showAlert('Error Loading Pdf');
      },
    },
  };
}
