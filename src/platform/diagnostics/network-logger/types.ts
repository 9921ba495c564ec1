export interface INetworkLogger {
  /** Records the requests from now on, until the app ends. A second call changes nothing. */
  start: (options: {
    ignoredHosts: string[];
    /** Tested against method and address: "GET https://api.example.com/user". */
    ignoredPatterns: RegExp[];
  }) => void;
}
