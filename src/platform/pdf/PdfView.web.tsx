import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { fetchPdf } from './fetchPdf';
import type { IPdfViewProps } from './types';

/** A frame doesn't tell whether its address was found, so the document is fetched first. */
export function PdfView({ uri, style, onLoadComplete, onError }: IPdfViewProps) {
  const [fetched, setFetched] = useState<{ uri: string; copy: string }>();
  const report = useEffectEvent((isLoaded: boolean) => (isLoaded ? onLoadComplete?.() : onError?.()));

  useEffect(() => {
    const request = new AbortController();
    const { signal } = request;
    fetchPdf(uri, signal).then(
      (file) => {
        if (signal.aborted) return;
        const copy = URL.createObjectURL(file);
        signal.addEventListener('abort', () => URL.revokeObjectURL(copy));
        setFetched({ uri, copy });
        report(true);
      },
      () => signal.aborted || report(false),
    );
    return () => request.abort();
  }, [uri]);

  return (
    <View style={style}>
      {fetched?.uri === uri && (
        // oxlint-disable-next-line react/iframe-missing-sandbox -- Browsers show no PDF in a sandbox.
        <iframe
          src={`${fetched.copy}#toolbar=0&view=FitH`}
          title="Document"
          data-testid="pdfView"
          style={{ flex: 1, width: '100%', minHeight: 0, border: 0 }}
        />
      )}
    </View>
  );
}
