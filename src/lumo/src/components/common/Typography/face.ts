import { createContext, useEffect } from 'react';
import type { TextStyle } from 'react-native';

import { loadItalicFace, useItalicFaces } from '../../../theme/italicFaces';

export interface IFace {
  /** The upright face of this weight. */
  fontFamily: string;
  isItalic: boolean;
}

/** The face of the text around, for a run that changes only its weight or only its slant. */
export const FaceContext = createContext<IFace | null>(null);

/** iOS slants no font of an app's own, so italic text takes the brand's italic face as soon as that has loaded. */
export function useFaceStyle({ fontFamily, isItalic }: IFace): TextStyle {
  const italic = useItalicFaces((faces) => (isItalic ? faces[fontFamily] : undefined));
  useEffect(() => {
    if (isItalic && !italic) void loadItalicFace(fontFamily);
  }, [fontFamily, isItalic, italic]);

  if (!isItalic) return { fontFamily };
  // A browser would slant the italic face once more.
  return italic ? { fontFamily: italic, fontStyle: 'normal' } : { fontFamily, fontStyle: 'italic' };
}
