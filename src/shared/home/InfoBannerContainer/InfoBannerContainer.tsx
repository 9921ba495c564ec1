import { use, useEffect, useEffectEvent, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';

import { AskedAt } from '@/core/answers';
import CarouselBullets from '@/lumo/src/components/common/CarouselBullets';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { type IInfoCard, InfoCard } from './InfoCard';

interface IInfoBannerContainerProps {
  data?: {
    infoCards?: readonly (IInfoCard | null)[] | null;
    /** The screen that the reports name. */
    source?: string;
  } | null;
}

export function useSyncedContacts({ data }: IInfoBannerContainerProps) {
  const itemCount = recordsOf(data?.infoCards).length;
  return { itemCount, isSingleCard: itemCount === 1 };
}

/** Cards that give reasons to trust us, such as the offer to look for friends among our customers. */
export function InfoBannerContainer({ data }: IInfoBannerContainerProps) {
  const cards = recordsOf(data?.infoCards);
  const source = textOf(data?.source) || 'Home';
  const { itemCount, isSingleCard } = useSyncedContacts({ data });
  const styles = useThemedStyleSheet(generateStyles, { isSingleCard });
  const { PRIMARY } = useTheme().DLS.COLOR;
  const [activeIndex, setActiveIndex] = useState(0);

  const reportShown = useEffectEvent(() => analytics.trigger(EVENT_MAP.TRUST_CARD_SHOWN, { ScreenName: source }));
  const askedAt = use(AskedAt);
  useEffect(() => {
    reportShown();
  }, [askedAt]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    setActiveIndex(Math.round(contentOffset.x / layoutMeasurement.width));
  }

  if (itemCount === 0) return null;
  return (
    <View style={styles.block}>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        data={cards}
        keyExtractor={(_, index) => `infoCard${index}`}
        renderItem={({ item }) => (
          <View style={styles.card}>
            <InfoCard header={item.header} body={item.body} cta={item.cta} source={source} />
          </View>
        )}
        onScroll={onScroll}
        scrollEventThrottle={16}
      />
      {!isSingleCard && (
        <View style={styles.dots}>
          <CarouselBullets
            activeSlide={activeIndex}
            length={itemCount}
            config={{
              activeColor: PRIMARY[500],
              inactiveColor: 'rgba(0, 0, 0, 0.2)',
              activeWidth: 2,
              inActiveWidth: 1,
              height: 1,
            }}
          />
        </View>
      )}
    </View>
  );
}

function generateStyles({ DLS: { SIZE }, DIMENSION }: ITheme, { isSingleCard }: { isSingleCard: boolean }) {
  return StyleSheet.create({
    block: { width: '100%' },
    row: { gap: SIZE[2], padding: SIZE[2] },
    card: { width: isSingleCard ? DIMENSION.window.width - SIZE[4] : SIZE[38] },
    dots: { paddingBottom: SIZE[2] },
  });
}
