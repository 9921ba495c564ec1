/*
 * Renders a report page from its widgets, with the treatment footer below them, and nothing at all
 * while there is no page data.
 */
import { View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { ProductDynamicPage } from '@/widgets/runtime';

import type { IReport } from './reportRequest';
import { scrollMapOf } from './reportSections';
import { stylesGenerator } from './styles';
import { TreatmentRecommendationsFooter } from './TreatmentRecommendationsFooter';

export { NewSelfAssessmentReport as NewSelfAssessmentReportScreen };

/**
 * Defined outside the component so that each render passes the same object to the page.
 */
const PAGE = { pageName: 'NewSelfAssessmentReport' };

function NewSelfAssessmentReport({ pageData }: Pick<IReport, 'pageData'>) {
  const styles = useThemedStyleSheet(stylesGenerator);
  if (!pageData) return null;
  const { widgets, widgetData } = pageData;
  return (
    <View style={styles.screen}>
      <ProductDynamicPage scrollMap={scrollMapOf(widgets)} widgets={widgets} widgetsData={widgetData} page={PAGE} />
      <TreatmentRecommendationsFooter />
    </View>
  );
}
