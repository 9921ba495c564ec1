import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { IBannerOffer } from '@/stores/cart';

/** In milliseconds. */
const TURN = 4000;
/** Offsets are rounded to the screen's pixels, so a page at rest may lie a little past its place. */
const ROUNDING = 1;

/** The cart's offers, one line at a time. */
export function OffersBanner({ bannerData = [] }: { bannerData?: readonly IBannerOffer[] }) {
  const { window } = useTheme().DIMENSION;
  // Beside a notch the banner is narrower than the window. A covered screen measures 0.
  const [measured, setMeasured] = useState(0);
  const width = measured || window.width;
  const styles = useThemedStyleSheet(generateStyles);
  const list = useRef<FlatList<IBannerOffer>>(null);
  const [position, setPosition] = useState(0);
  const count = bannerData.length;

  useEffect(() => {
    if (count < 2) return undefined;
    const timer = setTimeout(() => {
      const next = (position + 1) % count;
      setPosition(next);
      list.current?.scrollToOffset({ offset: next * width, animated: false });
    }, TURN);
    return () => clearTimeout(timer);
  }, [position, count, width]);

  if (count === 0) return null;
  return (
    <FlatList
      ref={list}
      testID="offersBanner"
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.banner}
      data={bannerData}
      onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ length: width, offset: index * width, index })}
      onScroll={({ nativeEvent }) =>
        setPosition(Math.max(0, Math.ceil((nativeEvent.contentOffset.x - ROUNDING) / width)))
      }
      renderItem={({ item: { img, text }, index }) => (
        <View style={[styles.offer, { width }]}>
          <OptimizedImage source={{ uri: img }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
          <Typography variant="tag-regular" style={[styles.words, styles.text]}>
            <RenderHtml>{text}</RenderHtml>
          </Typography>
          <Typography variant="tag-regular" style={styles.words}>{`${index + 1}/${count}`}</Typography>
        </View>
      )}
    />
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    banner: { flexGrow: 0, backgroundColor: COLOR.PRIMARY[100] },
    offer: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1],
    },
    icon: { width: SIZE[2.5], height: SIZE[2.5] },
    words: { color: COLOR.TEXT.BRAND_TEXT },
    text: { flex: 1 },
  });
