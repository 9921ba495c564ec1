/*
 * Draws offer banners in a row that scrolls sideways, each with an image, its texts and, if
 * wanted, a call to action. The banners bring their own handlers, and a press runs three of them
 * in turn. The component keeps no state; the number of banners decides only how wide each one is,
 * and without banners nothing is drawn.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { IOfferBannerItem } from './usePageContent';

export interface IOfferBannerSliderProps {
  /**
   * The order of this list is the order on the screen, and a banner's place in it also serves as
   * its React key.
   */
  data: readonly IOfferBannerItem[];
  /** `sliderContainer` is laid over the style of each banner. */
  config?: { sliderContainer?: StyleProp<ViewStyle> };
}

export function OfferBannerSlider({ data, config }: IOfferBannerSliderProps) {
  // Has to stay above the early return, because React needs the same hooks to run in each render,
  // also when the list goes from empty to filled.
  const styles = useThemedStyleSheet(generateStyles, { isAlone: data.length === 1 });
  if (data.length === 0) return null;

  function open(banner: IOfferBannerItem, position: number) {
    // The index counts from 1 while position counts from 0: a press on the third banner has
    // position 2 and sets 3.
    banner.setBannerActiveIndex(position + 1);
    banner.onToggle();
    banner.onBannerClick(banner);
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.slider}
      contentContainerStyle={styles.row}
    >
      {data.map((banner, position) => (
        <CustomPressable
          key={position}
          style={[styles.banner, config?.sliderContainer]}
          onPress={() => open(banner, position)}
        >
          <OptimizedImage source={{ uri: banner.image }} viewWidth="SMALL" resizeMode="contain" style={styles.image} />
          <View style={styles.texts}>
            {banner.text && <Typography variant="body-base-bold">{banner.text}</Typography>}
            {banner.htmlText && (
              <Typography variant="body-base-regular">
                <RenderHtml>{banner.htmlText}</RenderHtml>
              </Typography>
            )}
            {banner.subText && (
              <Typography variant="tag-regular" style={styles.subText}>
                {banner.subText}
              </Typography>
            )}
          </View>
          {banner.showCta && banner.cta && (
            <Typography variant="tag-bold" style={styles.cta}>
              {banner.cta}
            </Typography>
          )}
        </CustomPressable>
      ))}
    </ScrollView>
  );
}

/**
 * A lone banner takes the window's width less SIZE[4]. With several, each takes the window's width
 * less SIZE[8], which leaves part of the next one visible, but no more than SIZE[42], so banners
 * don't stretch on a wide screen. The slider's flexGrow of 0 keeps the scroll view from taking up
 * spare height.
 */
const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE }, DIMENSION }: ITheme,
  { isAlone }: { isAlone: boolean },
) =>
  StyleSheet.create({
    slider: { flexGrow: 0 },
    row: { gap: SIZE[1], paddingHorizontal: SIZE[2] },
    banner: {
      // The next one looks in from the edge.
      width: isAlone ? DIMENSION.window.width - SIZE[4] : Math.min(DIMENSION.window.width - SIZE[8], SIZE[42]),
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.SUCCESS[200],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.SUCCESS[100],
    },
    image: { width: SIZE[4], height: SIZE[4] },
    texts: { flex: 1 },
    subText: { color: COLOR.TEXT.SECONDARY_TEXT },
    cta: { color: COLOR.TEXT.BRAND_TEXT },
  });
