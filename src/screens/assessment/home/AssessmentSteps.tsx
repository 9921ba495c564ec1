/*
 * Draws the numbered steps of the self-assessment home page, each as a row with its number in a
 * circle and its label beside it. The steps come from the page data in the order in which they are
 * shown, and the styles from the theme.
 */
import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { ISections } from './selfAssessmentPage';

export function AssessmentSteps({ state }: { state: ISections['assessmentSteps'] }) {
  const styles = useThemedStyleSheet(generateStyles);
  // Covers a missing section, missing steps and an empty list, so no padded empty block is left on
  // the page.
  if (!state?.steps?.length) return null;
  return (
    <View style={styles.steps}>
      {state.steps.map(({ number, label }, place) => (
        <View key={place} style={styles.step}>
          <View style={styles.circle}>
            <Typography variant="tag-regular">{number}</Typography>
          </View>
          <Typography variant="body-base-regular" style={styles.label}>
            {label}
          </Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * The label takes the rest of the row, so a long one wraps beside the circle.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    steps: { gap: SIZE[2], paddingHorizontal: SIZE[2], paddingTop: SIZE[3], paddingBottom: SIZE[1] },
    step: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    circle: {
      width: SIZE[4],
      height: SIZE[4],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: SIZE[2],
      backgroundColor: COLOR.PRIMARY[100],
    },
    label: { flex: 1 },
  });
