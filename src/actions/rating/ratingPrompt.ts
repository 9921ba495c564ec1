import isEmpty from 'es-toolkit/compat/isEmpty';

import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import {
  address,
  amount,
  anyRecord,
  filledText,
  flag,
  list,
  orElse,
  record,
  type Shaped,
  table,
  text,
} from '@/core/shape';
import { useAppRatingModalStore } from '@/stores/overlays';

const stepOne = record({
  title: filledText,
  crossIcon: address,
  ctaData: list(record({ key: orElse(text, ''), iconURL: address, subText: text })),
});

const stepTwo = record({
  iconURL: address,
  title: text,
  /** Pictures of stars. */
  ratings: list(address),
  description: list(text),
  ctaData: record({ label: text, phoneNumber: text, message: text }),
});

const modalData = record({
  /** In seconds. */
  displayDelay: amount,
  shouldUseInAppRatingAndroid: flag,
  shouldUseInAppRatingIOS: flag,
  stepOne,
  /** By the key of the vote. */
  stepTwo: table(stepTwo),
});

export const ratingPrompt = record({ displayReviewModal: flag, skipTimeChecks: flag, modalData });

export type IRatingPrompt = Shaped<typeof ratingPrompt>;
export type IRatingModalData = Shaped<typeof modalData>;

/** Puts the back end's answer for a kind of prompt into the store, unless the customer is being asked already. */
export async function loadRatingPrompt(type: string): Promise<void> {
  const answer = anyRecord((await fetchResource(API_URL.GET_APP_RATING_MODALDATA(type))).data);
  const { showRatingModal, setRatingModalData } = useAppRatingModalStore.getState();
  if (answer && !isEmpty(answer) && !showRatingModal) setRatingModalData(answer);
}
