import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { behindShape } from '@/widgets/runtime';

import { CheckBadge, CrossBadge } from './badges';
import { howWeCompare } from './shape';

export const HowWeCompareContainer = behindShape(howWeCompare, HowWeCompare);

export interface IHowWeCompareProps extends Partial<Shaped<typeof howWeCompare>> {
  dynamicState?: { category?: string };
}

/** Our product on the left, the others on the right. */
export function HowWeCompare({
  advantageHeaderText = 'Us',
  disadvantageHeaderText = 'Others',
  compareText = 'VS',
  comparison = [],
  dynamicState,
}: IHowWeCompareProps) {
  const styles = useThemedStyleSheet(generateStyles, { category: dynamicState?.category ?? 'hair' });
  if (comparison.length === 0) return null;

  const cell = (side: 'left' | 'right', claim?: string) => (
    <View style={[styles.cell, side === 'left' && styles.leftCell]}>
      <View testID={`${side}CategoryImages`} style={styles.badge}>
        {side === 'left' ? <CheckBadge /> : <CrossBadge />}
      </View>
      {!!claim && (
        <Typography testID={`${side}CategoryClaims`} variant="body-base-regular" style={styles.claim}>
          {claim}
        </Typography>
      )}
    </View>
  );

  return (
    <View style={styles.table}>
      <View style={styles.header}>
        <Typography testID="leftTitle" variant="subheading-bold" style={styles.title}>
          {advantageHeaderText}
        </Typography>
        {!!compareText && (
          <View style={styles.pill}>
            <Typography variant="tag-bold" style={styles.versus}>
              {compareText}
            </Typography>
          </View>
        )}
        <Typography testID="rightTitle" variant="subheading-bold" style={styles.title}>
          {disadvantageHeaderText}
        </Typography>
      </View>
      {comparison.map(({ pros, cons }, index) => (
        <View key={index} style={styles.row}>
          {cell('left', pros)}
          {cell('right', cons)}
        </View>
      ))}
    </View>
  );
}

HowWeCompare.context = ['category', 'index', 'sectionName'];
HowWeCompare.actions = ['onComponentInView'];

function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme, { category }: { category: string }) {
  const tint = COLOR.CATEGORY(category)[400];
  const { WHITE } = COLOR.NEUTRALS;
  return StyleSheet.create({
    table: { marginHorizontal: SIZE[2], borderRadius: BORDER_RADIUS[2], overflow: 'hidden', backgroundColor: tint },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: SIZE[1],
      marginHorizontal: SIZE[1],
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    title: { flex: 1, textAlign: 'center', color: tint },
    pill: { padding: SIZE[1], paddingVertical: SIZE[0.75], borderRadius: BORDER_RADIUS[3], backgroundColor: tint },
    versus: { color: WHITE },
    row: { flexDirection: 'row', borderBottomWidth: STROKE[1], borderColor: WHITE },
    cell: { width: '50%', alignItems: 'center', paddingVertical: SIZE[2], paddingHorizontal: SIZE[3] },
    leftCell: { borderRightWidth: STROKE[1], borderColor: WHITE },
    badge: { width: SIZE[3], height: SIZE[3], alignItems: 'center', justifyContent: 'center' },
    claim: { marginTop: SIZE[1], textAlign: 'center', color: WHITE },
  });
}
