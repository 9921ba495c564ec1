/** The payment gateway's SDK (Juspay). Requests and events are JSON texts. */
export interface IHyperSdk {
  readonly version: string;
  createHyperServices: () => void;
  preFetch: (request: string) => void;
  initiate: (request: string) => void;
  /** Opens the gateway's own screens. They end with a "process_result" event. */
  process: (request: string) => void;
  terminate: () => void;
  /** True when the SDK has used the press. */
  onBackPressed: () => boolean;
  /** True while there is no instance. */
  isNull: () => boolean;
  /** iOS only. */
  updateBaseViewController: () => void;
  addListener: (event: 'HyperEvent', listener: (text: string) => void) => { remove: () => void };
}
