import { Linking } from 'react-native';

import { logError } from '@/core/errors/logError';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

export interface ISocialMediaImageProps {
  image?: string;
  color?: { imageBackgroundColor?: string } | null;
  urlToOpen?: string;
}

async function openOutside(url: string): Promise<void> {
  try {
    if (url && (await Linking.canOpenURL(url))) await Linking.openURL(url);
  } catch (error) {
    logError(error, { context: 'SocialMediaImage' });
  }
}

/** A round picture that leads to one of our pages elsewhere. */
export function SocialMediaImage({ image, color, urlToOpen }: ISocialMediaImageProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  const url = textOf(urlToOpen);
  return (
    <CustomPressable
      accessibilityRole="link"
      accessibilityLabel={url}
      style={{
        width: SIZE[8],
        height: SIZE[8],
        borderRadius: SIZE[5],
        overflow: 'hidden',
        backgroundColor: textOf(color?.imageBackgroundColor) || COLOR.BACKGROUND[100],
      }}
      onPress={() => openOutside(url)}
    >
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={{ width: '100%', height: '100%' }} />
    </CustomPressable>
  );
}
