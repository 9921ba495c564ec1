/*
 * Shows the library's video player, carousels, sliders and grids with one small set of made-up
 * products. Most lists render the same ProductCard, so the samples differ in layout and not in
 * content. Views that size themselves by the window are wrapped in Window, which measures the
 * sample's box and passes that width down through a nested theme. The exported chapter lists the
 * samples by title.
 */
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import CarouselWithBullets, { CardCarousel, type ICardCarouselProps } from '@/lumo/src/components/common/CardCarousel';
import MediaCarousel, { useCarousel } from '@/lumo/src/components/common/Carousel';
import { CloseIcon } from '@/lumo/src/components/common/Carousel/CloseIcon';
import CarouselBullets from '@/lumo/src/components/common/CarouselBullets';
import MaximizeIcon from '@/lumo/src/components/common/MaximizeIcon';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PaginatedSlider from '@/lumo/src/components/common/PaginatedSlider';
import ResponsiveGrid from '@/lumo/src/components/common/ResponsiveGrid';
import ResponsiveSlider from '@/lumo/src/components/common/ResponsiveSlider';
import Slider from '@/lumo/src/components/common/Slider';
import StackCarousel, { type IStackCarouselHandle } from '@/lumo/src/components/common/StackCarousel';
import Typography from '@/lumo/src/components/common/Typography';
import VideoPlayer from '@/lumo/src/components/common/VideoPlayer';
import {
  BackIcon,
  PauseIcon,
  PlayIcon,
  PlayIconWithoutBackground,
  SoundOffIcon,
  SoundOnIcon,
} from '@/lumo/src/components/common/VideoPlayer/icons';
import type { IVideoConfig } from '@/lumo/src/components/common/VideoPlayer/videoConfig';
import { VideoPlayerProvider } from '@/lumo/src/components/common/VideoPlayer/VideoPlayerProvider';
import { LUMOThemeProvider, useTheme } from '@/lumo/src/theme';

import { productImage } from '../../productImage';
import { Row } from '../../Row';
import type { IChapter } from '../../types';

/**
 * Reuses the address that imageUrl builds and swaps only its path. This relies on that address
 * containing '/images/logo.svg', because replace returns the string unchanged when it finds no
 * match.
 */
const VIDEO = imageUrl('logo').replace('/images/logo.svg', '/videos/hair-serum.mp4');

/**
 * Other samples pick from this list by position: the pictures at 0 and 1 go into MEDIA, and those
 * at 0 and 3 into PROMOTIONS. Reordering the products changes those samples as well.
 */
const PRODUCTS = [
  { id: 'serum', name: 'Hair growth serum', price: '₹ 549', image: productImage('nutrition/hair-growth-serum') },
  { id: 'shampoo', name: 'Onion shampoo', price: '₹ 349', image: productImage('nutrition/onion-shampoo') },
  { id: 'face', name: 'Vitamin C face wash', price: '₹ 299', image: productImage('nutrition/vitamin-c-face-wash') },
  { id: 'tea', name: 'Sleep tea', price: '₹ 399', image: productImage('nutrition/sleep-tea') },
  { id: 'protein', name: 'Protein powder', price: '₹ 1,299', image: productImage('nutrition/protein-powder') },
];
type Product = (typeof PRODUCTS)[number];

/** Some views are as wide as the window. Here the sample's box is their window. */
function Window({ height, children }: { height?: number; children: ReactNode }) {
  const theme = useTheme();
  // Stays 0 until the first layout is reported, and the children are held back until then, so they
  // never render with a width of 0. If the box is 328 wide, onLayout sets 328, and the children
  // mount under a theme whose window.width is 328 while its other window values are kept. A later
  // change of the box's width updates them in the same way. Without a height, the box starts empty
  // and grows with its children.
  const [width, setWidth] = useState(0);
  return (
    <View style={{ height, overflow: 'hidden' }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <LUMOThemeProvider theme={{ ...theme, DIMENSION: { window: { ...theme.DIMENSION.window, width } } }}>
          {children}
        </LUMOThemeProvider>
      )}
    </View>
  );
}

/**
 * Takes its fields as separate props, so it can serve directly as the Slide of a Slider or be fed
 * by spreading an item in a renderItem. The name is held to one line, so a long one does not make
 * its card taller than the others.
 */
function ProductCard({ name, price, image }: Pick<Product, 'name' | 'price' | 'image'>) {
  const { BORDER_RADIUS, COLOR, SIZE } = useTheme().DLS;
  return (
    <View
      style={{
        padding: SIZE[1],
        gap: SIZE[0.5],
        borderRadius: BORDER_RADIUS[1],
        backgroundColor: COLOR.BACKGROUND[100],
      }}
    >
      <OptimizedImage source={{ uri: image }} viewWidth="HALF" resizeMode="contain" style={{ height: SIZE[12] }} />
      <Typography variant="tag-regular" numberOfLines={1}>
        {name}
      </Typography>
      <Typography variant="tag-bold">{price}</Typography>
    </View>
  );
}

/**
 * The config goes to the provider and not to the player. Each video has a provider of its own, so
 * several of them on one page can be set up differently.
 */
const Video = (props: { config?: IVideoConfig; thumbnailUrl?: string }) => (
  <View style={{ height: 220 }}>
    <VideoPlayerProvider config={props.config}>
      <VideoPlayer uri={VIDEO} thumbnailUrl={props.thumbnailUrl} />
    </VideoPlayerProvider>
  </View>
);

const Videos = () => (
  <>
    <Video />
    <Video thumbnailUrl={PRODUCTS[0]!.image} config={{ bgColor: '#E5E5E5', showStaticProgressBar: true }} />
    <Video config={{ autoPlay: true, loop: true, resizeMode: 'cover', showStaticProgressBar: true }} />
  </>
);

/**
 * The address is a data URL with no content after its comma, so the player has no frames to show.
 */
const LoadingVideo = () => (
  <View style={{ height: 160 }}>
    <VideoPlayerProvider config={{ hideMuteOption: true }}>
      <VideoPlayer uri="data:video/mp4," />
    </VideoPlayerProvider>
  </View>
);

const VideoIcons = () => (
  <Row>
    <PlayIcon />
    <PauseIcon />
    <SoundOnIcon />
    <SoundOffIcon />
    <View style={{ padding: 8, backgroundColor: '#121212' }}>
      <PlayIconWithoutBackground width={16} height={16} />
    </View>
    <BackIcon />
    <MaximizeIcon />
    <View style={{ backgroundColor: '#121212' }}>
      <CloseIcon />
    </View>
  </Row>
);

/**
 * The video entry has a url but no image, which is why Picture declares its image as optional.
 */
const MEDIA = [
  { id: 'front', image: PRODUCTS[0]!.image },
  { id: 'use', type: 'video', url: VIDEO },
  { id: 'back', image: PRODUCTS[1]!.image },
];

const Picture = ({ image }: { image?: string }) => (
  <OptimizedImage source={{ uri: image }} viewWidth="FULL" resizeMode="contain" style={{ flex: 1 }} />
);

function Media() {
  // The hook's position is read here, outside the carousel, and renewed by passing
  // handleSlideChange as onSlideChange. Positions count from 0, so 1 is added for display: the
  // first slide reads '1 of 3'. The index given to onExpand is treated likewise.
  const { activeSlide, handleSlideChange } = useCarousel();
  return (
    <Window height={280}>
      <Typography variant="tag-regular">{`${activeSlide + 1} of ${MEDIA.length}`}</Typography>
      <MediaCarousel
        data={MEDIA}
        RenderItem={Picture}
        actions={{ onSlideChange: handleSlideChange, onExpand: (index) => toast('success', `Page ${index + 1}`) }}
      />
    </Window>
  );
}

const Bullets = () => (
  <>
    <CarouselBullets length={4} activeSlide={1} />
    <CarouselBullets
      length={4}
      activeSlide={1}
      config={{ activeColor: '#EC9556', inactiveColor: '#F7D5BB', activeWidth: 2, inActiveWidth: 0.5, height: 0.5 }}
    />
  </>
);

/**
 * Covers the variants of a card: the first is complete but has no background colour, the second is
 * disabled and has a long title and no picture, and the third has no button text.
 */
const PROMOTIONS: ICardCarouselProps[] = [
  {
    title: 'Talk to a hair doctor',
    description: 'Free with your first order of a treatment kit',
    image: PRODUCTS[0]!.image,
    ctaButtonText: 'Book a call',
  },
  {
    title: 'Refer a friend, and both of you get ₹ 100 in your wallet for the next order',
    description: 'The code is valid for 30 days',
    bgColor: '#FBEADD',
    ctaButtonText: 'Ended',
    isDisabled: true,
  },
  { title: 'Sleep better', description: 'Seven days of small habits', image: PRODUCTS[3]!.image, bgColor: '#E6E3F6' },
];

const Promotions = () => (
  <Window>
    <CarouselWithBullets
      slideData={PROMOTIONS}
      Slide={CardCarousel}
      actions={{ onCarouselCardClick: () => toast('success', 'Pressed') }}
    />
  </Window>
);

/**
 * The second slider gets a single product, to show a list that has nothing to scroll to. Using
 * slice keeps it an array, as data requires.
 */
const Sliders = () => (
  <Window>
    <Slider data={PRODUCTS} Slide={ProductCard} noOfSlidesInView={2} />
    <View style={{ height: 16 }} />
    <Slider data={PRODUCTS.slice(0, 1)} Slide={ProductCard} />
  </Window>
);

const Paginated = () => (
  <PaginatedSlider data={PRODUCTS} slideWidth={140} spacing={16} renderItem={({ item }) => <ProductCard {...item} />} />
);

/**
 * The grid and the strip below share these gaps, and their own tables use the same six widths as
 * keys. When a width is added or removed, change all three together.
 */
const GAPS = { 320: 8, 360: 8, 492: 8, 576: 16, 768: 16, 1024: 16 };

const Grid = () => (
  <ResponsiveGrid.ResponsiveGridContainer margin={0}>
    <ResponsiveGrid
      gridConfig={{ column: { 320: 2, 360: 2, 492: 2, 576: 3, 768: 3, 1024: 4 }, gap: GAPS }}
      data={PRODUCTS}
      renderItem={({ item }) => <ProductCard {...item} />}
    />
  </ResponsiveGrid.ResponsiveGridContainer>
);

/**
 * The fractions are intended: with 2.1 cards in view, a tenth of the third shows at the edge and
 * hints that the strip can be scrolled.
 */
const Strip = () => (
  <ResponsiveSlider.ResponsiveSliderContainer margin={0}>
    <ResponsiveSlider
      sliderConfig={{ visibleNoOfCards: { 320: 2.1, 360: 2.1, 492: 2.1, 576: 3.1, 768: 3.1, 1024: 4.1 }, gap: GAPS }}
      data={PRODUCTS}
      renderItem={({ item }) => <ProductCard {...item} />}
    />
  </ResponsiveSlider.ResponsiveSliderContainer>
);

function Stack() {
  // Gives the button, which sits outside the carousel, a way to move it. The ref is null until the
  // carousel has mounted, hence the optional call to snapToNext; a press before that does nothing.
  const stack = useRef<IStackCarouselHandle>(null);
  return (
    <Window>
      <StackCarousel
        ref={stack}
        data={PRODUCTS}
        carousel={{ carouselStyle: { height: 240 } }}
        renderItem={({ item }) => (
          <View style={{ width: 220, borderWidth: 1, borderColor: '#E3E3E3', borderRadius: 8 }}>
            <ProductCard {...item} />
          </View>
        )}
      />
      <Button size="md" onPress={() => stack.current?.snapToNext()}>
        Next card
      </Button>
    </Window>
  );
}

export const media: IChapter = {
  title: 'Media',
  samples: [
    { title: 'VideoPlayer', Component: Videos },
    { title: 'VideoPlayer, loading', Component: LoadingVideo },
    { title: 'Icons of the video player, MaximizeIcon, CloseIcon', Component: VideoIcons },
    { title: 'Carousel', Component: Media },
    { title: 'CarouselBullets', Component: Bullets },
    { title: 'Carousel of CardCarousel', Component: Promotions },
    { title: 'Slider', Component: Sliders },
    { title: 'PaginatedSlider', Component: Paginated },
    { title: 'ResponsiveGrid', Component: Grid },
    { title: 'ResponsiveSlider', Component: Strip },
    { title: 'StackCarousel', Component: Stack },
  ],
};
