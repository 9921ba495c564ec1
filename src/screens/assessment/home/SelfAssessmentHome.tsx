/*
 * Shows the page in front of the self-assessment: banner, steps and trust markers scroll, while
 * the start button stays below them. The route's parameters are checked first and given to the
 * page's hook, which loads the data and returns the state to draw and the actions for the button
 * and the retry.
 */
import isEmpty from 'es-toolkit/compat/isEmpty';
import { ScrollView, StyleSheet, View } from 'react-native';

import { converted, either, flag, record, text } from '@/core/shape';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { TrustMarkersV2 } from '@/shared/assessment/TrustMarkersV2';

import { AssessmentSteps } from './AssessmentSteps';
import { FormBanner } from './FormBanner';
import { SelfAssessmentButton } from './SelfAssessmentButton';
import { useSelfAssessmentHomePage } from './useSelfAssessmentHomePage';

/** A link gives every parameter as a text. */
export const homeParams = record({
  fromScreen: text,
  skipHome: either(
    flag,
    converted(text, (word) => word === 'true'),
  ),
});

/** The page in front of the self-assessment. */
export function SelfAssessmentHome({ route }: IScreenProps) {
  // Parameters that can't be read count as none, and the hook's defaults apply. From a link, the
  // text "true" gives a skipHome of true and any other text gives false.
  const [state, actions] = useSelfAssessmentHomePage(homeParams(route.params) ?? {});
  const styles = useThemedStyleSheet(generateStyles);
  const { banner, assessmentSteps, trustMarkers, startButton } = state.selfAssessmentScreenData.sections ?? {};
  // Has to come before the check for sections: a page that failed to load has none either and
  // would be blank, without a way to retry.
  if (state.hasFailed) return <LoadFailure onRetry={actions.retry} />;
  // Sections that are there but empty count as missing, so { banner: {} } alone gives a blank
  // screen.
  if ([banner, assessmentSteps, trustMarkers, startButton].every((section) => isEmpty(section))) return null;

  return (
    <View style={styles.screen}>
      <ScrollView>
        <FormBanner state={banner} />
        <AssessmentSteps state={assessmentSteps} />
        {!isEmpty(trustMarkers) && (
          <View style={styles.inset}>
            <TrustMarkersV2 state={trustMarkers} hasPropPassedFromComponent />
          </View>
        )}
      </ScrollView>
      <View style={styles.inset}>
        {!isEmpty(startButton) && <SelfAssessmentButton state={startButton} actions={actions} />}
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: COLOR.NEUTRALS.WHITE },
    inset: { padding: SIZE[2] },
  });
