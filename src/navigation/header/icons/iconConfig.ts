/** What the back end sets for one icon, as it sends it. */
export type IHeaderIconConfig = Readonly<Record<string, unknown>>;

const text = (value: unknown, fallback = ''): string => (typeof value === 'string' && value) || fallback;

export const readIconConfig = (config: IHeaderIconConfig = {}) => ({
  nativeID: text(config.nativeID),
  /** Address of a picture in place of the app's own drawing. */
  iconUrl: text(config.iconUrl),
  isWalletPointShown: config.isWalletPointShown === true,
  badgeBGColor: text(config.badgeBGColor),
  badgeTextColor: text(config.badgeTextColor),
  testID: text(config.testID, 'header-icon'),
});
