import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { PagesWithBullets } from '@/lumo/src/components/common/PaginatedSlider/PagesWithBullets';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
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
  return (
    <View>
      <PagesWithBullets
        data={pages}
        slideWidth={styles.pages.width}
        style={styles.pages}
        pagingEnabled
        activeBulletWidth={1}
        renderItem={({ item }) => <StagePage {...item} stepsIcon={stepsIcon} />}
      />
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
