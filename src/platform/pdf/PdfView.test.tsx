import { render, screen } from '@testing-library/react-native';
import { ActivityIndicator } from 'react-native';

import { PdfView } from './PdfView';

test('a document that is on its way shows a spinner, not the kit’s count', async () => {
  await render(<PdfView uri="https://example.com/prescription.pdf" />);
  const [pdf] = screen.container.queryAll(({ type }) => type === 'Pdf');
  expect(pdf?.props.renderActivityIndicator(0)).toMatchObject({ type: ActivityIndicator });
});
