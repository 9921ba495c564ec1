/*
 * Shows one line of text chosen by the number of picked photos, and a tick beside it when there
 * are exactly two.
 */
import { View } from 'react-native';

import { ImageContainer } from '@/lumo/src/components/common/ImageContainer';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';

interface IFeedbackProps {
  uploadedImagesLength?: number;
  suggestionText?: string;
  uploadOneImageText?: string;
  uploadTwoImagesText?: string;
  checkedUploadedAssetUrl?: string;
}

/** Tells how many photos are picked. It needs all its texts and its tick. */
export function UploadImageFeedbackComponent({
  uploadedImagesLength: count = 0,
  suggestionText,
  uploadOneImageText,
  uploadTwoImagesText,
  checkedUploadedAssetUrl,
}: IFeedbackProps) {
  const { SIZE } = useTheme().DLS;
  // The place in the list is the count: 0 gives the suggestion, 1 and 2 their own texts. A count
  // of 3 finds nothing and falls back to the suggestion.
  const texts = [suggestionText, uploadOneImageText, uploadTwoImagesText];
  if (!texts.every(Boolean) || !checkedUploadedAssetUrl) return null;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: SIZE[1] }}>
      <Typography variant="body-base-bold">{texts[count] ?? suggestionText}</Typography>
      {count === 2 && <ImageContainer image={checkedUploadedAssetUrl} />}
    </View>
  );
}
