/*
 * Supplies the initial state and the reducer for the amount entry, while the caller runs
 * useReducer itself. Each change type replaces exactly one field, looked up in FIELDS.
 */
import type { PaymentSection } from '@/shared/payments/engine';

export const WALLET_REDUCER_ENUM = {
  SET_INPUT_TEXT: 'SET_INPUT_TEXT',
  SET_ERROR_TEXT: 'SET_ERROR_TEXT',
  SET_IS_DISABLED: 'SET_IS_DISABLED',
  SET_NCE_DATA: 'SET_NCE_DATA',
  SET_ENABLE_NCE_BUTTON: 'SET_ENABLE_NCE_BUTTON',
} as const;

interface IAmountEntry {
  inputTextValue: string;
  errorText: string;
  /** Both pay buttons are off. */
  isDisabled: boolean;
  /** The section for no-cost EMI among the ways to pay. */
  nceData: PaymentSection | null;
  enableNCEButton: boolean;
}

/**
 * `satisfies` makes the compiler demand a field for each change type, so a new type can't be
 * forgotten here.
 */
const FIELDS = {
  SET_INPUT_TEXT: 'inputTextValue',
  SET_ERROR_TEXT: 'errorText',
  SET_IS_DISABLED: 'isDisabled',
  SET_NCE_DATA: 'nceData',
  SET_ENABLE_NCE_BUTTON: 'enableNCEButton',
} as const satisfies Record<keyof typeof WALLET_REDUCER_ENUM, keyof IAmountEntry>;

/**
 * A union with one member per type, which ties the payload to its field: SET_IS_DISABLED takes a
 * boolean, SET_ERROR_TEXT a string.
 */
type Change = {
  [Type in keyof typeof FIELDS]: { type: Type; payload: IAmountEntry[(typeof FIELDS)[Type]] };
}[keyof typeof FIELDS];

/**
 * An unknown type returns the same object, and React then sees no change.
 */
const reducer = (state: IAmountEntry, { type, payload }: Change): IAmountEntry =>
  Object.hasOwn(FIELDS, type) ? { ...state, [FIELDS[type]]: payload } : state;

/**
 * Both pay buttons start disabled, until an amount has been accepted.
 */
export function useWalletReducer({
  inputTextValue = '',
  errorText = '',
  isDisabled = true,
  nceData = null,
  enableNCEButton = false,
}: Partial<IAmountEntry> = {}) {
  const initialState: IAmountEntry = { inputTextValue, errorText, isDisabled, nceData, enableNCEButton };
  return { state: { initialState }, action: { reducer } };
}
