/*
 * Wraps one OfferItem in its row margins and spreads the page's three palette colours over the
 * styles that the offer takes. A press hands the whole offer back to the list, which needs its id
 * to move the highlight.
 */
import { View, type ViewStyle } from 'react-native';

import { useTheme } from '@/lumo/src/theme';

import { edgeSpacing } from '../edgeSpacing';
import { type IThemePallets, paletteOf } from '../palette';
import { type IOfferItemProps, OfferItem } from './OfferItem';

/**
 * Both config and actions are left out because RenderItem sets them itself.
 */
export interface IOffer extends Omit<IOfferItemProps, 'config' | 'actions'> {
  id?: string | number;
}

interface IRenderItemProps {
  item?: IOffer;
  index?: number;
  length?: number;
  themePallets?: IThemePallets;
  actions?: { onRenderItemClicked?: (offer: IOffer) => void };
  config?: { container?: ViewStyle };
}

/** An offer at its place in the row, in the page's colours. */
export function RenderItem({ item, index = -1, length = 0, themePallets, actions, config }: IRenderItemProps) {
  const theme = useTheme();
  if (!item) return null;
  const space = theme.DLS.SIZE[2];
  // These margins are read out of the container style and fed to edgeSpacing, whose result comes
  // last in the style array. With 20 and 8 in a row of three, the first offer gets 20 and 8, the
  // second 0 and 8, the last 0 and 20.
  const { marginStart = space, marginEnd = space } = config?.container ?? {};
  const { textColor, backgroundColorLight, backgroundColor } = paletteOf(theme, themePallets);
  // The ribbon's tail is drawn with top borders, so it needs this colour to match the box above
  // it.
  const point = { borderTopColor: backgroundColor };
  return (
    <View style={[{ marginVertical: space }, config?.container, edgeSpacing(index, length, marginStart, marginEnd)]}>
      <OfferItem
        {...item}
        config={{
          activeColor: textColor,
          inActiveColor: backgroundColorLight,
          bonus: { color: textColor },
          titleContainer: { backgroundColor },
          bonusContainer: { container: { backgroundColor }, leftTriangle: point, rightTriangle: point },
        }}
        actions={{ onItemClicked: () => actions?.onRenderItemClicked?.(item) }}
      />
    </View>
  );
}
