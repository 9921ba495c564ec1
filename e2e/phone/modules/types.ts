import type { ChatService } from '../chatService.ts';
import type { Clock } from '../clock.ts';
import type { Inbox } from '../inbox.ts';
import type { Script } from '../script.ts';
import type { Silence } from '../silence.ts';
import type { Views } from '../views.ts';

export type Platform = 'android' | 'ios';

/** What a story may say of its phone. */
export interface Circumstances {
  /** The link that opens the app, in the place of its icon. */
  link?: string;
  /** A push of the engagement service has brought the link. */
  isLinkPushed?: boolean;
  /** The number of Android's version: 36, unless told otherwise. */
  apiLevel?: number;
  /** Has no network. */
  isOffline?: boolean;
  /** Reaches the outside chat service, for whose kit a build needs a key. */
  hasChat?: boolean;
  /** The button of a reminder that waits since an earlier run. */
  reminderButton?: string;
}

export interface Device extends Circumstances {
  platform: Platform;
  /** Tells the app its brand and its environment. */
  bundleId: string;
  window: { width: number; height: number };
  insets: Record<'top' | 'right' | 'bottom' | 'left', number>;
}

export interface Answer {
  status: number;
  headers: Record<string, string>;
  bytes: Buffer;
}

/** What the modules work with. */
export interface NativeSide {
  device: Device;
  clock: Clock;
  script: Script;
  views: Views;
  /** The names of those that the app has loaded. */
  fonts: Set<string>;
  silence: Silence;
  inbox: Inbox;
  chat: ChatService;
  /** Takes a request of the app's to whoever answers it. */
  ask: (request: Request) => Promise<Answer>;
  /** Fails the run. */
  report: (fault: unknown) => void;
  /** Keeps what an outside service is told. */
  hear: (service: string, ...words: unknown[]) => void;
  /** Keeps what the app had the phone do, and no view shows. */
  note: (deed: string) => void;
}

/** A module's constants and methods, as the app calls them. Null is a module that this platform's release lacks. */
export type Modules = Record<string, object | null>;
