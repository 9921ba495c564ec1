import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios';

/** What the back end answers every call with. Its fields are checked where they are used. */
export interface IAnswer {
  isError?: unknown;
  /** For the customer. */
  message?: string;
  errorCode?: unknown;
  status?: unknown;
  data?: unknown;
}

/** What a caller asks of one call. The interceptors find it in the request. */
export interface ICallOptions {
  params?: object;
  headers?: Record<string, string>;
  /** Shows the answer's message. */
  showToast?: boolean;
  showErrorToast?: boolean;
  /** Records `analyticsEventName` with `analyticsData` when the call fails. */
  triggerAnalytics?: boolean;
  analyticsEventName?: string;
  analyticsData?: Readonly<Record<string, unknown>>;
  /** How many more tries a failed call gets. */
  retry?: number;
  /** In milliseconds, for each try. Without it a call ends after a minute. */
  timeout?: number;
  /** Only for calls that tell or change who the customer is: the answer arrives though the one who asked has left. */
  outlivesCustomer?: boolean;
  maxBodyLength?: number;
  maxContentLength?: number;
}

export type ICallRequest = InternalAxiosRequestConfig &
  Omit<ICallOptions, 'headers'> & {
    /** Whether the customer who asked has left since. */
    hasAskerLeft?: () => boolean;
  };
/** Without data when the answer was empty or no record, such as an error page of a proxy. */
export type ICallResponse = AxiosResponse<IAnswer | undefined> & { config: ICallRequest };
