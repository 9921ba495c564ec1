interface IGroup {
  selectedSelectionIndex?: number;
  shouldShowChevron?: boolean;
  isCard?: boolean;
  savedCardsAvailable?: boolean;
  isCardMethodAtIndexZero?: boolean;
}

/** Which method of a group is selected at first; -1 for none. The place of saved cards that aren't there is passed over. */
export function getSelectedState({
  selectedSelectionIndex = 0,
  shouldShowChevron = true,
  isCard = false,
  savedCardsAvailable = false,
  isCardMethodAtIndexZero = false,
}: IGroup): number {
  const shift = isCard && !savedCardsAvailable && isCardMethodAtIndexZero ? 1 : 0;
  return selectedSelectionIndex || shouldShowChevron ? selectedSelectionIndex + shift : -1;
}
