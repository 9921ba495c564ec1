import type { ComponentType } from 'react';

import { Cart } from './Cart';
import { DigitalWallet, Home, IconConsult, type IHeaderIconProps, Profile, Search, WhatsApp } from './figures';

export { CommonHeaderIcon } from './CommonHeaderIcon';
export { BackIconNew, type IHeaderIconProps, SearchIcon } from './figures';
export { type IHeaderIconConfig, readIconConfig } from './iconConfig';

interface IIconEntry {
  Icon: ComponentType<IHeaderIconProps>;
  /** For screen readers. */
  label: string;
}

/** The icons that a top bar can have on its right, by the keys that the back end sends. */
export const HEADER_ICONS = {
  CART: { Icon: Cart, label: 'Cart' },
  HOME: { Icon: Home, label: 'Home' },
  CONSULT: { Icon: IconConsult, label: 'Consult' },
  SEARCH: { Icon: Search, label: 'Search' },
  PROFILE: { Icon: Profile, label: 'Profile' },
  WHATSAPP: { Icon: WhatsApp, label: 'WhatsApp' },
  DIGITAL_WALLET: { Icon: DigitalWallet, label: 'Wallet' },
} satisfies Record<string, IIconEntry>;

export type IHeaderIcon = keyof typeof HEADER_ICONS;

export const isHeaderIcon = (key: string): key is IHeaderIcon => Object.hasOwn(HEADER_ICONS, key);
