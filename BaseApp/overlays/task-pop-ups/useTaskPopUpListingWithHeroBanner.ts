/*
 * Joins the choice of options to the submission. The chosen options supply the input of the
 * button's actions, the labels for the event and, with a single choice, the banner.
 */
import type {
  ITaskPopUpGridItem,
  ITaskPopUpListingWithHeroBannerProps,
  ITaskPopUpOption,
} from '@/stores/overlays/popUpShapes';

import { useChoice } from './useChoice';
import { useTaskSubmission } from './useTaskSubmission';

export function useTaskPopUpListingWithHeroBanner(popUp: ITaskPopUpListingWithHeroBannerProps) {
  const { displayGrid, displayHeroBannerImage, heroBannerImageUrl, lottieUrl, multiSelect } = popUp;
  const options: readonly (ITaskPopUpGridItem & ITaskPopUpOption)[] = displayGrid ? popUp.gridList : popUp.list;
  const { selectedItem, chosen, handleItemClick } = useChoice(options, multiSelect);
  const [state, actions] = useTaskSubmission(
    popUp,
    { [displayGrid ? 'selectedGridElements' : 'selectedListElements']: chosen.map(({ sent }) => sent) },
    { optionLabels: chosen.map(({ description, text }) => (displayGrid ? description : text)).join(', ') },
  );

  // A single choice may replace the banner, but brings none where the pop-up has none.
  const [leading] = multiSelect ? [] : chosen;
  // Where the pop-up has banner 'a', choosing an option with 'b' shows 'b', and choosing one
  // without a banner shows 'a' again.
  const heroBannerContent = displayHeroBannerImage
    ? heroBannerImageUrl && (leading?.heroBannerImage ?? heroBannerImageUrl)
    : lottieUrl && (leading?.lottie ?? lottieUrl);

  // The header sticks only where neither address is given. Banner and title share the first child
  // of the scroll view, so a sticky header would hold the banner in place too.
  return [
    {
      ...state,
      selectedItem,
      heroBannerContent,
      optionCount: options.length,
      areItemsSelected: chosen.length > 0,
      isHeaderSticky: !heroBannerImageUrl && !lottieUrl,
    },
    { ...actions, handleItemClick },
  ] as const;
}
