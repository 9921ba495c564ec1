/** What a link was made with, beside the service's own keys, which begin with "+", "~" or "$". */
export type BranchParams = Readonly<Record<string, unknown>>;

export interface IBranchEvent {
  error?: string | null;
  params?: BranchParams;
}

/** What a logged event is about. */
interface IContentObject {
  canonicalIdentifier: string;
}

/** Branch, the link service: links that survive an installation, and the conversions that come through them. */
export interface IBranch {
  /** A listener's first event tells how the app was opened, each later one that a link was followed. */
  subscribe: (listener: (event: IBranchEvent) => void) => () => void;
  /** Of the link that last led into the app; empty without one. */
  getLatestReferringParams: () => Promise<BranchParams>;
  /** Follows one of the service's links inside the app. */
  openLink: (url: string) => void;
  /** The phone has handed the running app one of them. A kit that hears of those by itself has nothing to do here. */
  receiveLink: (url: string) => void;

  createContentObject: (canonicalIdentifier: string) => Promise<IContentObject>;
  logEvent: (name: string, content: IContentObject, parameters: BranchParams) => Promise<void>;
  setIdentity: (id: string) => void;
  setRequestMetadata: (key: string, value: string) => void;
}

/** The service adds this parameter to every address that it sends a phone to. */
export const BRANCH_REFERRER = '_branch_referrer';
