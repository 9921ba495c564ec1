import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { AnimationPlayer } from '@/platform/animation';

import type { IMediaItem } from '../shell/soCta';

type Links = Pick<IMediaItem, 'animationLink' | 'imageLink'>;

const FILL = { width: '100%', height: '100%' } as const;

export const hasMedia = ({ animationLink, imageLink }: Links): boolean => Boolean(animationLink ?? imageLink);

/** Fills its box with the animation, else with the picture. */
export function Media({ item, resizeMode }: { item: Links; resizeMode: 'contain' | 'cover' }) {
  return item.animationLink ? (
    <AnimationPlayer source={{ uri: item.animationLink }} autoPlay loop resizeMode={resizeMode} style={FILL} />
  ) : (
    <OptimizedImage source={{ uri: item.imageLink }} viewWidth="FULL" resizeMode={resizeMode} style={FILL} />
  );
}
