import { noop } from 'es-toolkit';
import { LinearGradient } from 'expo-linear-gradient';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';

import CarouselBullets from '@/lumo/src/components/common/CarouselBullets';
import { useSlideInView } from '@/lumo/src/components/common/Slider/useSlideInView';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

import { BottomIslandV2, type IBottomIslandV2Widget } from './BottomIslandV2';
import { generateStyles } from './BottomIslandV2Carousel.styles';

export interface IBottomIsland {
  id?: string | number;
  widget?: IBottomIslandV2Widget | null;
}

type Report<Island> = (island: Island, position: number) => void;

export interface IBottomIslandV2Carousel<Island extends IBottomIsland> {
  list?: readonly Island[];
  onCtaClick?: Report<Island>;
  onCloseClick?: Report<Island>;
  /** Told of each island that comes into view. */
  onBottomIslandViewed?: Report<Island>;
}

interface IIslandsProps<Island extends IBottomIsland> extends Required<IBottomIslandV2Carousel<Island>> {
  lastReportedRef: RefObject<number | undefined>;
}

/** Through it the screen fades out below the islands. */
const FADE = [0, 0.4, 0.6, 0.8, 0.9].map((opacity) => `rgba(255, 255, 255, ${opacity})`) as [string, string];

const getKey = ({ id }: IBottomIsland, position: number) => `${textOf(id)}-${position}`;

function Islands<Island extends IBottomIsland>({
  list,
  onCtaClick,
  onCloseClick,
  onBottomIslandViewed,
  lastReportedRef,
}: IIslandsProps<Island>) {
  const styles = useThemedStyleSheet(generateStyles);
  const theme = useTheme();
  const { PRIMARY } = theme.DLS.COLOR;
  const [position, setPosition] = useState(0);
  const onScroll = useSlideInView({
    slideWidth: theme.DIMENSION.window.width,
    length: list.length,
    onSlideChange: ({ currentIndex }) => setPosition(currentIndex),
  });

  const island = list[position];
  useEffect(() => {
    if (!island || position === lastReportedRef.current) return;
    lastReportedRef.current = position;
    onBottomIslandViewed(island, position);
  }, [island, position, lastReportedRef, onBottomIslandViewed]);

  return (
    <LinearGradient colors={FADE} style={styles.band}>
      <FlatList
        horizontal
        pagingEnabled
        testID="islands"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        data={list}
        keyExtractor={getKey}
        initialNumToRender={3}
        onScroll={onScroll}
        scrollEventThrottle={16}
        renderItem={({ item, index }) => (
          <IslandPage item={item} position={index} onCtaClick={onCtaClick} onCloseClick={onCloseClick} />
        )}
      />
      {list.length > 1 && (
        <View style={styles.dots}>
          <CarouselBullets
            activeSlide={position}
            length={list.length}
            config={{
              activeColor: textOf(island?.widget?.button?.bgColor) || PRIMARY[500],
              inactiveColor: PRIMARY[200],
              inActiveWidth: 2,
              height: 0.25,
            }}
          />
        </View>
      )}
    </LinearGradient>
  );
}

interface IIslandPageProps<Island> {
  item: Island;
  position: number;
  onCtaClick: Report<Island>;
  onCloseClick: Report<Island>;
}

function IslandPage<Island extends IBottomIsland>({
  item,
  position,
  onCtaClick,
  onCloseClick,
}: IIslandPageProps<Island>) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.page}>
      <BottomIslandV2
        widget={item.widget}
        onCtaClick={() => onCtaClick(item, position)}
        onCloseClick={() => onCloseClick(item, position)}
      />
    </View>
  );
}

/** Islands side by side, each as wide as the window. */
export function BottomIslandV2Carousel<Island extends IBottomIsland>({
  list,
  onCtaClick = noop,
  onCloseClick = noop,
  onBottomIslandViewed = noop,
}: IBottomIslandV2Carousel<Island>) {
  const lastReportedRef = useRef<number>(undefined);
  const islands = recordsOf(list);
  if (islands.length === 0) return null;
  return (
    <Islands
      // Where one was closed, the others begin again with the first.
      key={islands.length}
      list={islands}
      onCtaClick={onCtaClick}
      onCloseClick={onCloseClick}
      onBottomIslandViewed={onBottomIslandViewed}
      lastReportedRef={lastReportedRef}
    />
  );
}
