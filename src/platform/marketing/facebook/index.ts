export interface IFacebookSettings {
  appId: string;
  appName: string;
  isAutoLogAppEventsEnabled: boolean;
  isAdvertiserIdCollectionEnabled: boolean;
  isAdvertiserTrackingEnabled: boolean;
}

let inForce: Partial<IFacebookSettings> | undefined;

/** Stand-in for the social network's SDK, which counts the installations that its advertisements led to. */
export const facebook = {
  initialise(): void {
    inForce = {};
  },
  configure(settings: Partial<IFacebookSettings>): void {
    inForce = { ...inForce, ...settings };
  },
  /** Undefined until it was initialised. */
  settings: (): Readonly<Partial<IFacebookSettings>> | undefined => inForce,
};
