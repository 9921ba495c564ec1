import { useState } from 'react';
import { FlatList, Platform } from 'react-native';

import EmptyLoading from '@/lumo/src/components/core/EmptyLoading';
import { useTheme } from '@/lumo/src/theme';

import type { ExpertListEntry } from '../shell/data/expertShapes';
import { FailureView } from '../shell/FailureView';
import { ExpertsCarousel, ExpertsGrid, ExpertsHeading, ExpertsHtmlText, ExpertsHybridLayout } from './blocks';
import { ExpertCard } from './card/ExpertCard';
import { ExpertsBanner } from './ExpertsBanner';
import { useExpertPresses } from './useExpertPresses';

interface IExpertListProps {
  doctors: readonly ExpertListEntry[];
  loading: boolean;
  /** Offers another try, where no later fetch would fill the list. */
  hasFailed?: boolean;
  onRefetch: () => Promise<unknown>;
}

const keyOf = (entry: ExpertListEntry, place: number) => `${'type' in entry ? entry.type : 'doctor'}-${place}`;

/** Experts, and the blocks that the back end puts between them. */
export function ExpertList({ doctors, loading, hasFailed, onRefetch }: IExpertListProps) {
  const { SIZE } = useTheme().DLS;
  const [isRetried, setIsRetried] = useState(false);

  function tryAgain(): void {
    setIsRetried(true);
    void onRefetch().finally(() => setIsRetried(false));
  }

  const isWaiting = loading || isRetried;
  if (hasFailed && !isWaiting) return <FailureView onRetry={tryAgain} />;
  return (
    <FlatList
      testID="expertList"
      data={doctors}
      keyExtractor={keyOf}
      renderItem={({ item }) => <Entry entry={item} />}
      contentContainerStyle={{ paddingVertical: SIZE[1] }}
      // A browser draws no refresh indicator.
      ListEmptyComponent={isWaiting && Platform.OS === 'web' ? EmptyLoading : undefined}
      refreshing={isWaiting}
      onRefresh={() => void onRefetch()}
    />
  );
}

function Entry({ entry }: { entry: ExpertListEntry }) {
  const presses = useExpertPresses();
  if (!('type' in entry)) {
    return (
      <ExpertCard
        doctor={entry}
        onDoctorPress={presses.onExpertCardPress(entry)}
        onDoctorActionPress={presses.onExpertCardActionPress}
      />
    );
  }
  switch (entry.type) {
    case 'banner':
      return <ExpertsBanner banner={entry.banner} onBannerPress={presses.onBannerPress(entry.banner)} />;
    case 'carousel':
      return <ExpertsCarousel carouselData={entry.carousel} onCarouselPress={presses.onCarouselPress} />;
    case 'grid':
      return <ExpertsGrid gridData={entry.grid} onGridPress={presses.onGridPress} />;
    case 'heading':
      return <ExpertsHeading {...entry.heading} />;
    case 'htmlText':
      return <ExpertsHtmlText widgetData={entry.htmlTextData} />;
    case 'hybridLayout':
      return <ExpertsHybridLayout widgetData={{ ...entry.hybridLayout, onItemPress: presses.onHybridLayoutPress }} />;
  }
}
