/*
 * Turns what an opener sent into the props of a pop-up. The fields go from `data` through the
 * shape function of that pop-up, and are spread before `closeBottomSheet`, so the sheet's own
 * callback wins over a field of the same name.
 */
import { anyRecord } from '@/core/shape';
import { counterPopUp, heroBannerPopUp, listingPopUp } from '@/stores/overlays/popUpShapes';

import { TaskPopUpCounter } from './TaskPopUpCounter';
import { TaskPopUpListing } from './TaskPopUpListing';
import { TaskPopUpListingWithHeroBanner } from './TaskPopUpListingWithHeroBanner';

/** A pop-up's fields stand in `data` of what its opener sent. */
interface ISent {
  data?: unknown;
  closeBottomSheet: () => void;
}

/**
 * Used where `anyRecord` yields null or undefined, so the shape functions still get an object.
 */
const NO_FIELDS = {};
const fieldsOf = (data: unknown) => anyRecord(data) ?? NO_FIELDS;

export const CounterSheet = ({ data, closeBottomSheet }: ISent) => (
  <TaskPopUpCounter {...counterPopUp(fieldsOf(data))!} closeBottomSheet={closeBottomSheet} />
);

export const ListingSheet = ({ data, closeBottomSheet }: ISent) => (
  <TaskPopUpListing {...listingPopUp(fieldsOf(data))!} closeBottomSheet={closeBottomSheet} />
);

export const HeroBannerSheet = ({ data, closeBottomSheet }: ISent) => (
  <TaskPopUpListingWithHeroBanner {...heroBannerPopUp(fieldsOf(data))!} closeBottomSheet={closeBottomSheet} />
);
