/*
 * Puts a plan into a card and picks what the card holds: a skeleton while the content loads, else
 * a failure block if there is an onRetry, else the children. The frame has no state of its own,
 * and a pressed pill goes back to the owner through updateActiveConcern.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import { PillsV2 } from '@/lumo/src/components/common/PillsV2';
import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import type { TreatmentConcernItem } from '../concern';

interface Props {
  /**
   * Pills show from two concerns on; one or none leaves just the plan.
   */
  concerns?: readonly TreatmentConcernItem[];
  activeConcern?: TreatmentConcernItem;
  updateActiveConcern: (concern: TreatmentConcernItem) => void;
  /**
   * Wins over onRetry, so a new try shows the skeleton in place of the failure.
   */
  isCardContentLoading: boolean;
  /** For a plan that couldn't be had. */
  onRetry?: () => unknown;
  /**
   * Mounted only when nothing loads and no onRetry is given, so state inside is lost on each
   * change to the skeleton.
   */
  children: ReactNode;
}

/** The card around a plan, with a pill for each concern where there is a choice. */
export function PlanFrame({
  concerns = [],
  activeConcern,
  updateActiveConcern,
  isCardContentLoading,
  onRetry,
  children,
}: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SIZE } = useTheme().DLS;
  return (
    <View style={styles.card}>
      {concerns.length > 1 && (
        <View style={styles.pills}>
          <PillsV2
            data={concerns}
            activeItem={activeConcern}
            actions={{ onPillClicked: updateActiveConcern }}
            configStyles={{ marginTop: 0, marginEnd: SIZE[1] }}
          />
        </View>
      )}
      {isCardContentLoading && <SingleTreatmentAppShell />}
      {!isCardContentLoading && (onRetry ? <LoadFailure onRetry={() => void onRetry()} /> : children)}
    </View>
  );
}

/**
 * The two lower bones ask for half the width each, which with the gap is more than the row has.
 * Their flexShrink shares out the excess: in a row of 300 with a gap of 8, both go from 150 to
 * 146.
 */
function SingleTreatmentAppShell() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View testID="treatment-skeleton" style={styles.skeleton}>
      <SkeletonBone width="100%" height={350} />
      <View style={styles.buttonBones}>
        <SkeletonBone width="50%" height={50} style={styles.buttonBone} />
        <SkeletonBone width="50%" height={50} style={styles.buttonBone} />
      </View>
    </View>
  );
}

/**
 * The card's overflow is hidden so that the coloured blocks inside don't cover its rounded
 * corners.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      marginTop: SIZE[2],
      marginHorizontal: SIZE[2],
      overflow: 'hidden',
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    pills: { paddingVertical: SIZE[1], paddingStart: SIZE[1] },
    skeleton: { gap: SIZE[2], padding: SIZE[2] },
    buttonBones: { flexDirection: 'row', gap: SIZE[1] },
    buttonBone: { flexShrink: 1 },
  });
