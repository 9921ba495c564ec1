/*
 * Draws a round, pressable picture and opens an address outside the app when it is pressed. The
 * address goes from the props through the press handler to openPage, which catches its own
 * failures, so the handler can drop the promise it gets.
 */
import { Linking } from 'react-native';

import { logError } from '@/core/errors/logError';
import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useTheme } from '@/lumo/src/theme';

import type { socialMediaImage } from './shape';

async function openPage(url?: string): Promise<void> {
  try {
    // Without an address nothing happens, and one that the device says it can't open is passed
    // over without a log entry; only a call that throws or rejects gets that far.
    if (url && (await Linking.canOpenURL(url))) await Linking.openURL(url);
  } catch (error) {
    logError(error, { context: 'SocialMediaImage' });
  }
}

/** A round picture that leads to one of our pages elsewhere. */
export function SocialMediaImage({ image, color, urlToOpen }: Shaped<typeof socialMediaImage>) {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <CustomPressable
      accessibilityRole="link"
      accessibilityLabel={urlToOpen ?? 'Social media'}
      style={{
        width: SIZE[8],
        height: SIZE[8],
        borderRadius: SIZE[5],
        overflow: 'hidden',
        backgroundColor: color?.imageBackgroundColor ?? COLOR.BACKGROUND[100],
      }}
      onPress={() => openPage(urlToOpen)}
    >
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={{ width: '100%', height: '100%' }} />
    </CustomPressable>
  );
}
