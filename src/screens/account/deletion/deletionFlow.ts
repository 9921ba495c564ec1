/*
 * Holds the shape of the deletion steps that the back end describes, fetches them, and decides
 * whether the customer's reason is enough. The types are derived from the shape values, so both
 * change together. useDeleteAccount keeps the fetched flow in its state and moves through it by
 * replacing currentStep.
 */
import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { address, filledText, list, needed, openRecord, orElse, record, type Shaped, text } from '@/core/shape';

export const ACCOUNT_STEPS = {
  DETAILS: 'details',
  CANCEL_OPTIONS_DETAILS: 'cancelOptionsDetails',
  CONFIRMATION: 'confirmation',
  /** Has no view in the sheet. */
  SUCCESS_MODAL: 'successModal',
} as const;

/** The reason that the customer has to spell out. */
export const OPTIONS = { OTHER: 'OTHER' } as const;

const stepLink = record({ action: text, actionData: openRecord({ nextStep: text }) });
export type IStepLink = Shaped<typeof stepLink>;

const stepButton = record({ identifier: text, text: needed(filledText), variant: text, link: orElse(stepLink, {}) });
export type IStepButton = Shaped<typeof stepButton>;
const cta = orElse(list(stepButton), []);

/** What the customer holds and would lose. */
const holding = record({ icon: address, text: needed(filledText), subText: text, value: text });

export const deletionFlow = record({
  currentStep: text,
  details: record({ heading: text, subHeading: text, title: text, lists: orElse(list(holding), []), cta }),
  cancelOptionsDetails: record({
    title: text,
    subTitle: text,
    reasons: orElse(list(record({ text, value: needed(filledText) })), []),
    placeholderText: text,
    cta,
  }),
  confirmation: record({
    title: text,
    /** May hold markup. */
    subTitle: text,
    /** What the customer has to type. */
    deleteText: orElse(text, ''),
    placeholderText: text,
    cta,
  }),
});
export type IDeletionFlow = Shaped<typeof deletionFlow>;
export type Step<Name extends keyof IDeletionFlow> = NonNullable<IDeletionFlow[Name]>;

export async function fetchDeletionFlow(): Promise<IDeletionFlow | undefined> {
  // A failed answer becomes an exception, because useDeleteAccount closes the sheet and shows the
  // toast in its catch.
  const { isError, message, data } = await fetchResource(API_URL.DELETE_ACCOUNT);
  if (isError) throw new Error(message);
  return deletionFlow(data);
}

export interface IChosenReason {
  value: string | null;
  /** The reason's value, until the customer types. */
  deleteNote: string | null;
}

/**
 * Choosing a reason copies its value into deleteNote, so 'OTHER' with the note 'OTHER' means that
 * nothing has been typed yet and gives false. With the note 'Moving away' it gives true, and an
 * emptied note gives false again. Another chosen value is enough by itself.
 */
export const isReasonGiven = ({ value, deleteNote }: IChosenReason): boolean =>
  value === OPTIONS.OTHER ? Boolean(deleteNote) && deleteNote !== OPTIONS.OTHER : Boolean(value);
