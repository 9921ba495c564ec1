import type { ComponentType } from 'react';

import { lazyView } from '@/core/lazy';
import { filledText } from '@/core/shape';
import { ContactSyncLazyList } from '@/shared/home/ContactSyncLazyList';
import { InfoBannerContainer } from '@/shared/home/InfoBannerContainer';
import type { GenericBottomSheetType } from '@/stores/overlays';
import { POP_UP_HEIGHT } from '@/stores/overlays/popUpShapes';

import { CounterSheet, HeroBannerSheet, ListingSheet } from '../task-pop-ups';
import { DAChatPromoBottomSheet } from './DAChatPromoBottomSheet';
import { ProductPreview } from './ProductPreview';
import { RequestPermission } from './RequestPermission';

/** Gets all that the opener sent, unchecked, and a way to close the sheet. */
type SheetContent = ComponentType<Readonly<Record<string, unknown>> & { closeBottomSheet: () => void }>;

const DeleteAccoutModal = lazyView(() => import('@/screens/account/deletion').then((it) => it.DeleteAccoutModal));

/** The success modal stands on its own, without the sheet. */
type FramedType = Exclude<GenericBottomSheetType, 'OPEN_DELETE_SUCCESS_MODAL'>;

const WebSheet = lazyView(() => import('./WebSheet').then(({ WebSheet }) => WebSheet));

interface ISheet {
  Content: SheetContent;
  /** The largest share of the window's height that it takes. */
  maxHeight: number;
  hasGrabHandle: boolean;
}

const sheet = (Content: ComponentType<never>, { maxHeight = 0.9, hasGrabHandle = false } = {}) =>
  ({ Content, maxHeight, hasGrabHandle }) as ISheet;

const SHEETS: Readonly<Record<FramedType, () => ISheet>> = {
  APP_LAUNCH_CONTACT_LIST_BOTTOMSHEET: () => sheet(ContactSyncLazyList),
  APP_LAUNCH_CONTACT_SYNC_BOTTOMSHEET: () => sheet(InfoBannerContainer),
  MINI_PRODUCT_PAGE_BOTTOMSHEET: () => sheet(ProductPreview),
  OPEN_DA_CHAT_BOTTOMSHEET: () => sheet(DAChatPromoBottomSheet, { hasGrabHandle: true }),
  OPEN_DELETE_ACCOUNT_BOTTOMSHEET: () => sheet(DeleteAccoutModal, { hasGrabHandle: true }),
  REQUEST_PERMISSION: () => sheet(RequestPermission),
  TASK_POPUP_COUNTER_BOTTOMSHEET: () => sheet(CounterSheet, { maxHeight: POP_UP_HEIGHT }),
  TASK_POPUP_LISTING: () => sheet(ListingSheet, { maxHeight: POP_UP_HEIGHT }),
  TASK_POPUP_LISTING_WITH_HERO_BANNER: () => sheet(HeroBannerSheet, { maxHeight: POP_UP_HEIGHT }),
  WEB_VIEW: () => sheet(WebSheet, { hasGrabHandle: true }),
  WEBVIEW: () => sheet(WebSheet, { hasGrabHandle: true }),
};

/** Nothing for a type that no sheet has, and for a web sheet without an address. */
export function getSheet(type: string, url: unknown): ISheet | undefined {
  const found = Object.hasOwn(SHEETS, type) ? SHEETS[type as FramedType]() : undefined;
  return found?.Content === WebSheet && !filledText(url) ? undefined : found;
}
