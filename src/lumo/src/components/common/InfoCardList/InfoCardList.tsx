import { View } from 'react-native';

import { useTheme } from '../../../theme';
import { recordsOf } from '../../../utils/serverData';
import { type ICardBox, type IInfoCardProps, InfoCard } from '../InfoCard';
import { boxStyle } from '../InfoCard/InfoCard.styles';

export interface IInfoCardList {
  data?: readonly (IInfoCardProps & { id?: string })[];
  stylesConfig?: { container?: ICardBox };
}

/** Info cards below each other, evenly spaced whatever their own spaces are. */
export function InfoCardList({ data, stylesConfig }: IInfoCardList) {
  const theme = useTheme();
  const cards = recordsOf(data);
  if (cards.length === 0) return null;
  return (
    <View style={boxStyle(theme, stylesConfig?.container)}>
      {cards.map(({ id, ...card }, index) => (
        <InfoCard key={id ?? index} {...card} stylesConfig={{ container: { marginTop: index === 0 ? 0 : 3 } }} />
      ))}
    </View>
  );
}
