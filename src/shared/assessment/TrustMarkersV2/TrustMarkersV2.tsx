import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface ITrustMarker {
  mobileImg?: string;
  label?: string;
}

interface ITrustMarkersV2Props {
  state?: { cards?: readonly ITrustMarker[] };
  /** On the lighter background. */
  hasPropPassedFromComponent?: boolean;
}

export function TrustMarker({ state: { mobileImg, label } }: { state: ITrustMarker }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.marker}>
      <OptimizedImage source={{ uri: mobileImg }} viewWidth="THIRD" resizeMode="contain" style={styles.picture} />
      <Typography variant="tag-regular" style={styles.label}>
        {label}
      </Typography>
    </View>
  );
}

/** A row of reasons to trust our doctors. */
export function TrustMarkersV2({ state, hasPropPassedFromComponent }: ITrustMarkersV2Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BACKGROUND } = useTheme().DLS.COLOR;
  if (!state?.cards?.length) return null;
  const backgroundColor = BACKGROUND[hasPropPassedFromComponent ? 100 : 200];
  return (
    <View testID="trustMarkersV2Container" style={[styles.row, { backgroundColor }]}>
      {state.cards.map((card, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.divider} />}
          <TrustMarker state={card} />
        </Fragment>
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', width: '100%', paddingVertical: SIZE[1], borderRadius: BORDER_RADIUS[2] },
    marker: { flex: 1, alignItems: 'center', padding: SIZE[1] },
    picture: { width: SIZE[4], height: SIZE[4], marginBottom: SIZE[1] },
    label: { alignSelf: 'stretch', textAlign: 'center' },
    divider: { width: STROKE[2], marginVertical: SIZE[1], backgroundColor: COLOR.DIVIDERS.LIGHT },
  });
