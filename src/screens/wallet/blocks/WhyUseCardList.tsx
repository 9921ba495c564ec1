/*
 * Shows an optional heading above a sideways scrolling row of WhyUseCard items, each in a wrapper
 * that carries its outer spacing.
 */
import { ScrollView, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';

import { edgeSpacing } from './edgeSpacing';
import { type IWhyUseCardProps, WhyUseCard } from './WhyUseCard';

export interface IWhyUseCardListProps {
  heading?: string;
  list?: readonly IWhyUseCardProps[];
}

/** Why the wallet is worth using. */
export function WhyUseCardList({ heading, list = [] }: IWhyUseCardListProps) {
  const { SIZE } = useTheme().DLS;
  // Without cards the heading goes too, so no title stands over an empty row.
  if (list.length === 0) return null;
  // Of three cards the first has SIZE[2] before it and the last SIZE[2] after it, while SIZE[1]
  // parts the neighbours.
  return (
    <View style={{ gap: SIZE[1.5] }}>
      {!!heading && (
        <Typography variant="subheading-bold" role="heading" style={{ marginHorizontal: SIZE[2] }}>
          {heading}
        </Typography>
      )}
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {list.map((card, index) => (
          <View key={index} style={edgeSpacing(index, list.length, SIZE[2], SIZE[1])}>
            <WhyUseCard {...card} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
