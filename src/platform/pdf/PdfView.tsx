import { ActivityIndicator } from 'react-native';
import Pdf from 'react-native-pdf';

import type { IPdfViewProps } from './types';

/** All pages of a document, in one scroll. */
export function PdfView({ uri, isFirstPageOnly = false, isCached, style, onLoadComplete, onError }: IPdfViewProps) {
  return (
    <Pdf
      source={{ uri, ...(isCached && { cache: true }) }}
      trustAllCerts={false}
      enablePaging={false}
      singlePage={isFirstPageOnly}
      style={style}
      renderActivityIndicator={() => <ActivityIndicator accessibilityLabel="Loading" />}
      onLoadComplete={() => onLoadComplete?.()}
      onError={() => onError?.()}
    />
  );
}
