import { useNavigation } from '@react-navigation/native';

import { SCREENS } from '@/core/navigation/screenNames';

/** Opens a video over the whole screen. */
export function useReelsTestimonial() {
  const { navigate } = useNavigation();
  return { onReelsThumbnailClick: (video: object): void => navigate(SCREENS.FULLSCREEN_VIDEO, { ...video }) };
}
