/*
 * Merges a run's weight and slant with the face in `FaceContext` and provides the result to the
 * runs inside it, so nested tags add up.
 */
import { type ReactNode, use } from 'react';

import { useTheme } from '../../../theme';
import { FaceContext, useFaceStyle } from '../Typography/face';
import { Run } from './Run';

interface IFaceRunProps {
  isBold?: boolean;
  isItalic?: boolean;
  children?: ReactNode;
}

/** A run that adds weight or slant to the face of the text around it. */
export function FaceRun({ isBold = false, isItalic = false, children }: IFaceRunProps) {
  const { bold, regular } = useTheme().DLS.TYPOGRAPHY.BRAND_FONT_FAMILY;
  const around = use(FaceContext) ?? { fontFamily: regular, isItalic: false };
  // Bold swaps the family and keeps the slant, so bold in italic ends like italic in bold.
  const face = { fontFamily: isBold ? bold : around.fontFamily, isItalic: isItalic || around.isItalic };
  const style = useFaceStyle(face);
  return (
    <FaceContext value={face}>
      <Run style={style}>{children}</Run>
    </FaceContext>
  );
}
