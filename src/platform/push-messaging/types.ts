export interface IPushMessaging {
  /** By which messages find this phone; null where there are none. Rejects while the phone can't register. */
  getToken: () => Promise<string | null>;
  /** The messaging service may replace the token at any time. */
  onTokenRefresh: (listener: (token: string) => void) => () => void;
}
