import { View } from 'react-native';

import { useIsUnderWay } from '@/actions';
import { CardCarousel, type ICardCarouselProps } from '@/lumo/src/components/common/CardCarousel';
import { useTheme } from '@/lumo/src/theme';
import { useCarouselCardAction } from '@/navigation/hooks';

/** A promotion that stands alone, and whose button works on every page. */
export function CardCarouselWrapper(card: ICardCarouselProps) {
  const { SIZE } = useTheme().DLS;
  const actions = useCarouselCardAction();
  const isBusy = useIsUnderWay(card);
  return (
    <View style={{ marginTop: SIZE[2], marginHorizontal: SIZE[2] }}>
      <CardCarousel {...card} isBusy={isBusy} actions={actions} />
    </View>
  );
}
