/*
 * Closes a pop-up's question with a submit button and, for multiple choice, a count of what has
 * been chosen. One flag, hasAnswer, both enables the button and colours the count, so the two
 * change together.
 */
import { StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { ITaskPopUpCta } from '@/stores/overlays/popUpShapes';

interface Props {
  /**
   * Without it there is no button, and so no way to submit from the footer.
   */
  cta?: ITaskPopUpCta;
  hasAnswer: boolean;
  onSubmit: () => void;
  /** Where several options may be chosen. */
  tally?: { label?: string; chosen: number; total: number };
}

export function PopUpFooter({ cta, hasAnswer, onSubmit, tally }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  // The count is greyed out until there is an answer. With 2 of 5 chosen it reads "2/5" in the
  // primary colour.
  const tallyColor = hasAnswer ? PRIMARY[500] : TEXT.DISABLED_TEXT;
  return (
    <View style={styles.footer}>
      {tally && (
        <View style={styles.tally}>
          <Typography variant="tag-bold" color={tallyColor} style={styles.label}>
            {tally.label}
          </Typography>
          <Typography variant="tag-bold" color={tallyColor}>
            {`${tally.chosen}/${tally.total}`}
          </Typography>
        </View>
      )}
      {cta && (
        <Button fullWidth textVariant="cta-label-lg" disabled={!hasAnswer} onPress={onSubmit}>
          {cta.ctaText}
        </Button>
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    footer: { gap: SIZE[1], padding: SIZE[2], paddingTop: SIZE[1.5] },
    tally: { flexDirection: 'row', gap: SIZE[1] },
    label: { flex: 1 },
  });
