/*
 * Lays the action cards out as tiles, one to three in a row, and draws nothing without cards.
 */
import { clamp } from 'es-toolkit';

import { TileGrid } from '../../blocks/TileGrid';
import { HairLossCard } from './HairLossCard';
import type { IActionCards } from './shape';
import type { IActionCardSetting } from './useHabitAction';

export interface IHairLossCardGridProps extends IActionCards, IActionCardSetting {
  cardListDataNativeIds?: { card?: string };
}

export function HairLossCardGrid({ cardListData = [], noOfColumns, isVertical, ...setting }: IHairLossCardGridProps) {
  if (cardListData.length === 0) return null;
  // A missing or zero `noOfColumns` becomes 2 before the clamp; 1 stays 1, and 5 is cut to 3.
  return (
    <TileGrid
      tiles={cardListData}
      columns={clamp(noOfColumns || 2, 1, 3)}
      cellOf={(card) => ({
        nativeID: setting.cardListDataNativeIds?.card,
        children: <HairLossCard {...setting} cardData={{ ...card, isVertical }} />,
      })}
    />
  );
}

HairLossCardGrid.actions = HairLossCard.actions;
