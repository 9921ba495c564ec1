import { NavigationContext } from '@react-navigation/native';
import { clamp } from 'es-toolkit';
import { type ComponentType, createElement, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import CarouselBullets from '../CarouselBullets';
import { SlideCell } from '../PaginatedSlider/SlideCell';
import { SlideTimer } from '../Slider/SlideTimer';
import { type ISlideChange, useSlideInView } from '../Slider/useSlideInView';
import { generateStyles } from './Carousel.styles';
import { VideoPage } from './VideoPage';

export interface ICarouselItem {
  id?: string;
  /** "video" for a video. */
  type?: string;
  /** Address of a video. */
  url?: string;
}

export interface ICarouselPageProps {
  isActive: boolean;
  index: number;
  isScrollEnable: boolean;
  /** Locks the carousel while a page has a gesture of its own, and frees it again. */
  handleScroll: (isEnabled: boolean) => void;
}

export interface ICarouselProps<Item extends ICarouselItem> {
  data?: readonly Item[];
  /** Draws whatever is no video. */
  RenderItem: ComponentType<Item & ICarouselPageProps>;
  /** The page shown first. A new value jumps there. */
  initialSlideIndex?: number;
  /** Turns the pages by itself, unless a video is among them or a finger rests on them. */
  autoPlay?: boolean;
  /** The end of the first touch switches `autoPlay` on. */
  playsAfterTouch?: boolean;
  /** Milliseconds for each page. */
  autoPlayDuration?: number;
  /** Width over height, for a host that has no height of its own. */
  videoAspectRatio?: number;
  renderBullets?: boolean;
  actions?: {
    onSlideChange?: (change: ISlideChange) => void;
    onExpand?: (index: number) => void;
    onCollapse?: (index: number) => void;
  };
}

const keyOf = (item: ICarouselItem, index: number) => item.id || `CAROUSEL_${index}`;

function Pages<Item extends ICarouselItem>(props: ICarouselProps<Item> & { data: readonly Item[] }) {
  const { data, RenderItem, initialSlideIndex = 0, renderBullets = true, actions = {} } = props;
  const { autoPlay = false, playsAfterTouch = false, autoPlayDuration = 3000, videoAspectRatio } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const theme = useTheme();
  const { PILLS } = theme.DLS.COLOR;
  const { width } = theme.DIMENSION.window;
  const start = clamp(initialSlideIndex, 0, data.length - 1);

  const list = useRef<FlatList<Item>>(null);
  const [activeIndex, setActiveIndex] = useState(start);
  const [isScrollEnable, setIsScrollEnable] = useState(true);
  const [isTouched, setIsTouched] = useState(false);
  const [wasTouched, setWasTouched] = useState(false);
  const screen = use(NavigationContext);
  const isPlaying = autoPlay || (playsAfterTouch && wasTouched);
  function endTouch() {
    setIsTouched(false);
    setWasTouched(true);
  }
  const onScroll = useSlideInView({
    slideWidth: width,
    length: data.length,
    start,
    onSlideChange(change) {
      actions.onSlideChange?.(change);
      setActiveIndex(change.currentIndex);
    },
  });

  const showPage = (page: number) => list.current?.scrollToOffset({ offset: page * width, animated: false });
  const jumpTo = useEffectEvent((page: number) => page !== activeIndex && showPage(page));
  // The first page is at its place in a window of any width.
  const stayOnPage = useEffectEvent(() => activeIndex > 0 && showPage(activeIndex));
  useEffect(() => {
    jumpTo(start);
  }, [start]);
  useEffect(() => {
    stayOnPage();
  }, [width]);

  return (
    <>
      <FlatList
        ref={list}
        data={data}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEnabled={isScrollEnable}
        initialScrollIndex={start}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        // The others follow by themselves, before anybody can swipe.
        initialNumToRender={1}
        maxToRenderPerBatch={5}
        windowSize={4}
        scrollEventThrottle={16}
        // In a browser, a list on a covered screen says that it stands at its start.
        onScroll={(event) => (screen?.isFocused() ?? true) && onScroll(event)}
        onTouchStart={() => setIsTouched(true)}
        onTouchEnd={endTouch}
        onTouchCancel={() => setIsTouched(false)}
        // Android cancels a touch once it has become a drag.
        onScrollBeginDrag={() => setIsTouched(true)}
        onScrollEndDrag={endTouch}
        keyExtractor={keyOf}
        CellRendererComponent={SlideCell}
        renderItem={({ item, index }) => {
          const isActive = index === activeIndex;
          return (
            <View style={styles.page}>
              {item.type === 'video' ? (
                <VideoPage
                  url={item.url}
                  isActive={isActive}
                  aspectRatio={videoAspectRatio}
                  onExpand={() => (actions.onExpand ?? actions.onCollapse)?.(index)}
                />
              ) : (
                createElement(RenderItem, { isScrollEnable, handleScroll: setIsScrollEnable, ...item, isActive, index })
              )}
            </View>
          );
        }}
      />
      <SlideTimer
        activeIndex={activeIndex}
        length={data.length}
        period={autoPlayDuration}
        isOn={isPlaying && !isTouched && !data.some(({ type }) => type === 'video')}
        onTimeUp={showPage}
      />
      <View style={styles.gap} />
      {renderBullets && (
        <CarouselBullets
          activeSlide={activeIndex}
          length={data.length}
          config={{ activeColor: PILLS.BACKGROUND_SELECTED, inactiveColor: PILLS.BACKGROUND_UNSELECTED }}
        />
      )}
    </>
  );
}

/** Media page by page, each as wide as the window and as high as the host. A video plays while its page is in view. */
export function Carousel<Item extends ICarouselItem>({ data, ...rest }: ICarouselProps<Item>) {
  return data?.length ? <Pages data={data} {...rest} /> : null;
}
