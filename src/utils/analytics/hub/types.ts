type Fields = Readonly<Record<string, unknown>>;

/** What the services may know of the customer. */
export interface IAnalyticsUser {
  isLoggedIn?: boolean;
  repeatUser?: boolean;
  emailRegistered?: boolean;
  email?: string;
  firstName?: string;
  lastName?: string;
  phoneNumber?: string;
  walletPoints?: number;
}

/** The context in which events happen. Features write it; the services read it beside an event's own data. */
export interface IAnalyticsDataLayer {
  user?: IAnalyticsUser | null;
  isLoggedIn?: boolean;
  isRepeatUser?: 'repeat' | 'new user';
  cart?: unknown;
  /** The cart as it was at the moment of paying. */
  cartDataForPayment?: unknown;
  product_pdp?: unknown;
  /** Attribution parameters of the last link that brought a new source. */
  deepLinkParams?: unknown;
  aprovider?: unknown;
  codBlocked?: boolean;
  savedCardsCount?: number;
  searchTerm?: string;
  routeStep?: number;
  reportdata?: unknown;
  lastFormIdData?: unknown;
  form?: { category?: string };
  appointmentId?: unknown;
  appointmentDetailsData?: { appointmentId?: unknown };
  commsDaCategory?: { category?: string };
  commsDaLanguage?: { language?: string };
  commsDaInstantSelected?: { iaSelected: 'Yes' };
  commsDaAppointment?: unknown;
  gokwikAddressesAvailable?: boolean;
  gokwikAddressesCount?: number;
  gokwikEmailExists?: boolean;
}

/** One analytics service. It leaves out what it doesn't offer, may take time, and may fail: the hub goes on. */
export interface IAnalyticsSink {
  /** A business event by its key. The service decides whether it takes it, and under which name. */
  track?: (key: string, data: Fields, dataLayer: IAnalyticsDataLayer) => unknown;
  /** An event under its own name, with the properties that its kind of widget gives. */
  trackAll?: (eventName: string, data: Fields, widgetType: string, dataLayer: IAnalyticsDataLayer) => unknown;
  /** An event and its properties, both unchanged. */
  record?: (eventName: string, data: Fields, dataLayer: IAnalyticsDataLayer) => unknown;
  /** Tells the service who the customer is. */
  attribute?: (user: IAnalyticsUser) => unknown;
  /** Lets go of what the app itself keeps of the customer for this service. */
  forgetCustomer?: () => unknown;
}
