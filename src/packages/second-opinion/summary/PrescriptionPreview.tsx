import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { logError } from '@/core/errors/logError';
import { pathTo } from '@/core/navigation/pathTo';
import { identifier, record } from '@/core/shape';
import { toast } from '@/core/toast';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Button from '@/lumo/src/components/core/Button';
import EmptyLoading from '@/lumo/src/components/core/EmptyLoading';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { PdfView } from '@/platform/pdf';

import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import { FailureView } from '../shell/FailureView';
import { SO_ROUTES } from '../shell/routeNames';
import { SO_STRINGS } from '../shell/strings';
import { useActionsWhileFocused } from '../shell/useActions';
import { downloadImage, downloadPdf } from './downloads';
import { fetchPrescription } from './paymentSummary';
import { Locked } from './PrescriptionAndNotes';

export const routeParams = record({ consultationId: identifier });

function usePrescriptionPreview({ route: { params } }: IScreenProps) {
  const consultationId = routeParams(params)?.consultationId ?? '';
  const { data, error, isLoading, refetch } = useQuery({
    queryKey: ['so', 'prescription', consultationId],
    queryFn: () => fetchPrescription(consultationId),
    enabled: consultationId !== '',
    gcTime: 0,
  });
  const { prescriptionPdfUrl = '', prescriptionUrls = [], prescriptionStatus, pendingAmount = '' } = data ?? {};
  const { genericActionHandler } = useActionsWhileFocused();
  const summary = pathTo(SO_ROUTES.PATIENT_CONSULTATION_PAYMENT_SUMMARY, { consultationId });

  useEffect(() => trackEvent(SO_EVENT_NAMES.PRESCRIPTION_VIEWED, { type: 'fullPage' }), [consultationId]);
  useEffect(() => {
    if (error) logError(error);
  }, [error]);

  return {
    prescriptionPdfUrl,
    prescriptionUrls,
    prescriptionStatus,
    pendingAmount,
    isLoading,
    hasFailed: Boolean(error) && !data,
    refetch,
    onPayPress: () => genericActionHandler({ actionName: 'REPLACE_NAV', params: summary }),
    onPdfDownload: () => downloadPdf(prescriptionPdfUrl),
    onImageDownload: () => prescriptionUrls.forEach(downloadImage),
  };
}

function DownloadBar({ onDownload }: { onDownload: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.bar}>
      <Button fullWidth label={SO_STRINGS.download} onPress={onDownload} />
    </View>
  );
}

function PrescriptionPreviewPdf({ pdfUrl, onDownload }: { pdfUrl: string; onDownload: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      <PdfView isCached uri={pdfUrl} style={styles.pages} onError={() => toast('warning', 'Error Loading Pdf')} />
      <DownloadBar onDownload={onDownload} />
    </>
  );
}

function PrescriptionPreviewImages({ images, onDownload }: { images: readonly string[]; onDownload: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      <ScrollView style={styles.pages}>
        {images.map((uri, index) => (
          <OptimizedImage
            key={uri}
            source={{ uri }}
            alt={`Prescription, page ${index + 1}`}
            viewWidth="FULL"
            resizeMode="contain"
            style={styles.image}
          />
        ))}
      </ScrollView>
      <DownloadBar onDownload={onDownload} />
    </>
  );
}

function PrescriptionPreview(props: IScreenProps) {
  const preview = usePrescriptionPreview(props);
  const { prescriptionPdfUrl, prescriptionUrls, prescriptionStatus, onPdfDownload, onImageDownload } = preview;
  if (preview.hasFailed) return <FailureView onRetry={preview.refetch} />;
  if (preview.isLoading) return <EmptyLoading />;
  if (prescriptionStatus === 'pending') return null;
  // The summary offers no way here while money is owed, but a link does.
  if (prescriptionStatus === 'done_and_locked') return <Locked {...preview} />;
  if (prescriptionPdfUrl) return <PrescriptionPreviewPdf pdfUrl={prescriptionPdfUrl} onDownload={onPdfDownload} />;
  return <PrescriptionPreviewImages images={prescriptionUrls} onDownload={onImageDownload} />;
}

export const PrescriptionPreviewScreen = (props: IScreenProps) => (
  <AppLayoutLocal title={SO_STRINGS.prescription}>
    <PrescriptionPreview {...props} />
  </AppLayoutLocal>
);

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    pages: { flex: 1, backgroundColor: COLOR.NEUTRALS.BLACK },
    image: { width: '100%', height: 500, marginBottom: SIZE[1] },
    bar: { padding: SIZE[1.5] },
  });
