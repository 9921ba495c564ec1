/*
 * Places up to three short lines on a BonusItem ribbon that is pinned to the upper right of its
 * parent. BonusComp decides whether there is a ribbon at all, and BonusText then leaves out each
 * line that has no text. The caller's styles are applied after the built-in ones.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import Typography, { type ITypographyProps } from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { BonusItem, type IBonusItemProps } from './BonusItem';

interface IBonusTextProps {
  variant?: ITypographyProps['variant'];
  bonusText?: string;
  bonusTextStyles?: StyleProp<TextStyle>;
  bonusTextConfigStyles?: StyleProp<TextStyle>;
}

export function BonusText({ variant = 'x-small', bonusText, bonusTextStyles, bonusTextConfigStyles }: IBonusTextProps) {
  if (!bonusText) return null;
  return (
    <Typography variant={variant} style={[bonusTextStyles, bonusTextConfigStyles]}>
      {bonusText}
    </Typography>
  );
}

type Line = 'bonusText1' | 'bonusText2' | 'bonusText3';

/**
 * The key bonusText1 means the words at the top level and their style inside config, and so for
 * the other two; bonusContainer is passed on to the ribbon.
 */
export interface IBonusCompProps extends Partial<Record<Line, string>> {
  config?: Partial<Record<Line, StyleProp<TextStyle>>> & { bonusContainer?: IBonusItemProps['config'] };
}

/** Hangs over an offer's upper right corner. */
export function BonusComp({ bonusText1, bonusText2, bonusText3, config }: IBonusCompProps) {
  // The hook runs before the early return, since React needs the same hooks in the same order on
  // each render.
  const styles = useThemedStyleSheet(getStyles);
  if (!bonusText1 && !bonusText2 && !bonusText3) return null;
  return (
    <View style={styles.corner}>
      <BonusItem config={config?.bonusContainer}>
        <BonusText bonusText={bonusText1} bonusTextStyles={styles.line} bonusTextConfigStyles={config?.bonusText1} />
        <BonusText
          variant="tag-bold"
          bonusText={bonusText2}
          bonusTextStyles={[styles.line, styles.lowered]}
          bonusTextConfigStyles={config?.bonusText2}
        />
        <BonusText bonusText={bonusText3} bonusTextStyles={styles.line} bonusTextConfigStyles={config?.bonusText3} />
      </BonusItem>
    </View>
  );
}

/**
 * The negative top lifts the ribbon by 8, and being absolute it takes no room in the parent's
 * layout.
 */
const getStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    corner: { position: 'absolute', top: -8, right: 12 },
    line: { color: COLOR.NEUTRALS.WHITE },
    lowered: { marginTop: SIZE[0.12] },
  });
