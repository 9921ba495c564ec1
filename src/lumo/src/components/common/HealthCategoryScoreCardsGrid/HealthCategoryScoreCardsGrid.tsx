import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import HealthCategoryScoreCard, { type IHealthCategoryScoreCardProps } from '../HealthCategoryScoreCard';

export interface IHealthCategoryScoreCardGridProps extends Pick<IHealthCategoryScoreCardProps, 'actions'> {
  data?: readonly (IHealthCategoryScoreCardProps['data'] & { id: string | number })[];
}

/** The categories' scores in two columns. */
export function HealthCategoryScoreCardsGrid({ data = [], actions }: IHealthCategoryScoreCardGridProps) {
  const styles = useThemedStyleSheet(generateStyles);
  if (data.length === 0) return null;
  return (
    <View style={styles.grid}>
      {data.map((category) => (
        <View key={category.id} style={styles.cell}>
          <HealthCategoryScoreCard data={category} actions={actions} />
        </View>
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -SIZE[0.5] },
    cell: { width: '50%', padding: SIZE[0.5] },
  });
