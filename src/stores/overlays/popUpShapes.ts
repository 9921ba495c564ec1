import { appAction } from '@/core/actions';
import {
  address,
  amount,
  anyRecord,
  converted,
  dimension,
  flag,
  list,
  number,
  orElse,
  record,
  type Shape,
  type Shaped,
  text,
} from '@/core/shape';

const cta = record({ ctaText: text, actions: orElse(list(appAction), []) });
const finalScreen = record({ imageUrl: address, lottieUrl: address, title: text, subTitle: text, height: dimension });

const taskPopUp = record({
  title: text,
  subTitle: text,
  cta,
  showFinalScreen: flag,
  finalScreenConfig: finalScreen,
  /** Milliseconds for which the final screen stays. */
  actionTimeOut: orElse(amount, 0),
  analyticsData: anyRecord,
});

/** An option goes back to the back end as it was `sent`, whatever could be shown of it. */
const keepingSent = <T extends object>(shape: Shape<T>) => converted(anyRecord, (sent) => ({ ...shape(sent)!, sent }));

const pictures = { image: address, heroBannerImage: address, lottie: address };
const option = keepingSent(record({ text, ...pictures }));
const gridItem = keepingSent(record({ description: text, ...pictures }));

export const counterPopUp = record({
  ...taskPopUp.fields,
  image: address,
  text,
  incrementBy: orElse(amount, 1),
  decrementBy: orElse(amount, 1),
  maxCounterLimit: orElse(number, 20),
  toastMessage: text,
});

export const listingPopUp = record({
  ...taskPopUp.fields,
  list: orElse(list(option), []),
  multiSelect: orElse(flag, false),
  selectedText: text,
});

export const heroBannerPopUp = record({
  ...listingPopUp.fields,
  /** False for an animation. */
  displayHeroBannerImage: orElse(flag, true),
  heroBannerImageUrl: address,
  lottieUrl: address,
  displayGrid: flag,
  gridList: orElse(list(gridItem), []),
});

interface IInSheet {
  closeBottomSheet: () => void;
}

export type ITaskPopUpCta = Shaped<typeof cta>;
export type IFinalSubmissionProps = Shaped<typeof finalScreen>;
export type ITaskPopUpOption = Shaped<typeof option>;
export type ITaskPopUpGridItem = Shaped<typeof gridItem>;
export type ITaskPopUpProps = Shaped<typeof taskPopUp> & IInSheet;
export type ITaskPopUpCounterProps = Shaped<typeof counterPopUp> & IInSheet;
export type ITaskPopUpListingProps = Shaped<typeof listingPopUp> & IInSheet;
export type ITaskPopUpListingWithHeroBannerProps = Shaped<typeof heroBannerPopUp> & IInSheet;

/** The share of the window's height that a pop-up may take. */
export const POP_UP_HEIGHT = 0.7;
