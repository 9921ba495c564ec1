import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import { recordsOf } from '../../../utils/serverData';
import GenericCTACard, { type ICtaCardState, type IGenericCTACardProps } from '../GenericCTACard';

export interface IGenericCTAGridProps {
  ctaCardData?: readonly { state?: ICtaCardState }[];
  actions?: IGenericCTACardProps['actions'];
  /** Laid over the state of every card. */
  analytics?: ICtaCardState;
}

/** Calls to action side by side; two fill the row. */
export function GenericCTAGrid({ ctaCardData, actions, analytics }: IGenericCTAGridProps) {
  const styles = useThemedStyleSheet(getStyles);
  const cards = recordsOf(ctaCardData);
  if (cards.length === 0) return null;
  return (
    <View style={styles.genericCTAGridContainer}>
      {cards.map(({ state }, index) => (
        <GenericCTACard key={`GenericCTACard-${index}`} state={{ ...state, ...analytics }} actions={actions} />
      ))}
    </View>
  );
}

GenericCTAGrid.actions = ['onConsultCardClicked'];

const getStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    // The pictures stand out of the cards.
    genericCTAGridContainer: { flexDirection: 'row', justifyContent: 'space-around', marginTop: SIZE[10] },
  });
