import Pdf from 'react-native-pdf';

import type { IPdfViewProps } from './types';

/** All pages of a document, in one scroll. */
export function PdfView({ uri, style, onLoadComplete, onError }: IPdfViewProps) {
  return (
    <Pdf
      source={{ uri }}
      trustAllCerts={false}
      enablePaging={false}
      singlePage={false}
      style={style}
      onLoadComplete={() => onLoadComplete?.()}
      onError={() => onError?.()}
    />
  );
}
