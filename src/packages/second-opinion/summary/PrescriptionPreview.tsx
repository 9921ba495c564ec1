import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { logError } from '@/core/errors/logError';
import { identifier, record } from '@/core/shape';
import { toast } from '@/core/toast';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { PdfView } from '@/platform/pdf';

import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import { getConsultationById } from '../shell/data/consultation';
import { FailureView } from '../shell/FailureView';
import { SO_STRINGS } from '../shell/strings';
import { downloadImage, downloadPdf } from './downloads';

export const routeParams = record({ consultationId: identifier });

function usePrescriptionPreview({ route: { params } }: IScreenProps) {
  const consultationId = routeParams(params)?.consultationId ?? '';
  const { data, error, refetch } = useQuery({
    queryKey: ['so', 'prescription', consultationId],
    queryFn: () => getConsultationById(consultationId),
    enabled: consultationId !== '',
    gcTime: 0,
  });
  const { prescriptionPdfUrl = '', prescription_urls } = data?.data ?? {};
  const prescriptionUrls = data ? prescription_urls : [];

  useEffect(() => trackEvent(SO_EVENT_NAMES.PRESCRIPTION_VIEWED, { type: 'fullPage' }), [consultationId]);
  useEffect(() => {
    if (error) logError(error);
  }, [error]);

  return {
    prescriptionPdfUrl,
    prescriptionUrls,
    hasFailed: error !== null,
    refetch,
    onPdfDownload: () => downloadPdf(prescriptionPdfUrl),
    onImageDownload: () => prescriptionUrls?.forEach(downloadImage),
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
  const { prescriptionPdfUrl, prescriptionUrls, hasFailed, refetch, onPdfDownload, onImageDownload } =
    usePrescriptionPreview(props);
  if (hasFailed) return <FailureView onRetry={refetch} />;
  if (prescriptionPdfUrl) return <PrescriptionPreviewPdf pdfUrl={prescriptionPdfUrl} onDownload={onPdfDownload} />;
  return prescriptionUrls && <PrescriptionPreviewImages images={prescriptionUrls} onDownload={onImageDownload} />;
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
