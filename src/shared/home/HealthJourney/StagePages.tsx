import { useState } from 'react';
import { View } from 'react-native';

import CarouselBullets from '@/lumo/src/components/common/CarouselBullets';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PaginatedSlider from '@/lumo/src/components/common/PaginatedSlider';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import { useSlideInView } from '@/lumo/src/components/common/Slider/useSlideInView';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { textOf, textsOf } from '@/lumo/src/utils/serverData';

import { generateStyles } from './HealthJourney.styles';

export interface IStagePage {
  title?: string;
  /** Lines of guidance. They may hold simple markup. */
  steps?: readonly string[] | null;
}

/** What to do in a stage, page by page. */
export function StagePages({ pages, stepsIcon }: { pages: readonly IStagePage[]; stepsIcon?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  const [visiblePage, setVisiblePage] = useState(0);
  const { width } = styles.pages;
  const onScroll = useSlideInView({
    slideWidth: width,
    length: pages.length,
    onSlideChange: ({ currentIndex }) => setVisiblePage(currentIndex),
  });
  return (
    <View>
      <PaginatedSlider
        data={pages}
        slideWidth={width}
        spacing={0}
        style={styles.pages}
        pagingEnabled
        bounces={false}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        windowSize={3}
        onScroll={onScroll}
        scrollEventThrottle={16}
        renderItem={({ item }) => <StagePage {...item} stepsIcon={stepsIcon} />}
      />
      {pages.length > 1 && (
        <CarouselBullets
          activeSlide={visiblePage}
          length={pages.length}
          config={{
            activeColor: PRIMARY[500],
            inactiveColor: PRIMARY[200],
            activeWidth: 1,
            inActiveWidth: 0.5,
            height: 0.5,
          }}
        />
      )}
    </View>
  );
}

function StagePage({ title, steps, stepsIcon }: IStagePage & { stepsIcon?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SECONDARY_TEXT } = useTheme().DLS.COLOR.TEXT;
  const heading = textOf(title);
  return (
    <View style={styles.page}>
      {!!heading && (
        <Typography variant="body-base-bold" color={SECONDARY_TEXT}>
          {heading}
        </Typography>
      )}
      {textsOf(steps).map((step, position) => (
        <View key={position} style={styles.line}>
          <OptimizedImage source={{ uri: stepsIcon }} viewWidth="SMALL" style={styles.lineIcon} />
          <Typography
            variant="body-base-regular"
            color={SECONDARY_TEXT}
            style={styles.lineText}
            testID="personalizedHelathJourneyStepText"
          >
            <RenderHtml>{step}</RenderHtml>
          </Typography>
        </View>
      ))}
    </View>
  );
}
