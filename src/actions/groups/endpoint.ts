import { isPlainObject, isString } from 'es-toolkit';

import { BRAND_CONFIG } from '@/config/brand';
import { showToast } from '@/core/toast';
import { textOf } from '@/lumo/src/utils/serverData';
import { callAPI } from '@/session/api';
import { watchCustomer } from '@/session/customer';
import { isTrustedWithLogin } from '@/session/own-addresses';
import { checkIsLoggedIn } from '@/session/user';
import { useWidgetsStore } from '@/stores/widgets';

import type { ActionData, IActionContext } from '../actionTable';

/** What the action "ENDPOINT" comes to, whether or not the call was answered. */
export interface IEndpointAnswer {
  status: boolean;
  /** For the customer. */
  message: string;
  data: {
    /** An amount. */
    reward?: unknown;
    isFetchWalletPoints?: unknown;
    /** Identifiers of widgets whose data has changed. */
    updateWidgets?: unknown;
    readonly [field: string]: unknown;
  };
}

const FAILURE = 'Something went wrong please try again!';

/** A path belongs to the back end; a whole address stays as it is. */
const addressOf = (url: string) =>
  /^([a-z][\w+.-]*:|\/\/)/i.test(url) ? url : BRAND_CONFIG.BASE_URL + url.replace(/^\/+/, '');

/** Calls an address that the back end named. The call carries the customer's login, so it goes to our own hosts only. */
export async function callEndpoint({ endpointUrl, endpointType, endpointBody }: ActionData): Promise<IEndpointAnswer> {
  const url = addressOf(textOf(endpointUrl));
  if (!isTrustedWithLogin(url)) return { status: false, message: FAILURE, data: {} };

  const isStillTheirs = watchCustomer();
  let isDone = false;
  const body = isPlainObject(endpointBody) ? endpointBody : {};
  const answer = await callAPI(url, textOf(endpointType), body, {}, () => (isDone = true));
  if (!isStillTheirs()) return { status: false, message: '', data: {} };
  const status = isDone && (typeof answer?.status === 'boolean' ? answer.status : !answer?.isError);
  return {
    status,
    message: answer?.message || (status ? '' : FAILURE),
    data: isPlainObject(answer?.data) ? answer.data : {},
  };
}

/** Tells the customer, and fetches again what the call has changed. */
export function followAnswer(
  { status, message, data }: IEndpointAnswer,
  { utilities }: Pick<IActionContext, 'utilities'>,
): void {
  showToast({ type: status ? 'good' : 'bad', text1: message });
  if (!status) return;
  const { setWidgetState } = useWidgetsStore.getState();
  const identifiers = Array.isArray(data.updateWidgets) ? data.updateWidgets : [];
  for (const identifier of identifiers.filter(isString)) setWidgetState(identifier, true);
  if (data.isFetchWalletPoints === true && checkIsLoggedIn()) utilities.fetchDigitalWalletPoints();
}
