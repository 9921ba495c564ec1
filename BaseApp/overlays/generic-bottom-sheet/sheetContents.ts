import type { ComponentType } from 'react';

import { lazyView } from '@/core/lazy';
import { filledText } from '@/core/shape';
import { ContactSyncLazyList } from '@/shared/home/ContactSyncLazyList';
import { InfoBannerContainer } from '@/shared/home/InfoBannerContainer';
import type { GenericBottomSheetType } from '@/stores/overlays';

import { ProductPreview } from './ProductPreview';
import { RequestPermission } from './RequestPermission';

/** Gets all that the opener sent, unchecked, and a way to close the sheet. */
type SheetContent = ComponentType<Readonly<Record<string, unknown>> & { closeBottomSheet: () => void }>;

const DeleteAccoutModal = lazyView(() => import('@/screens/account/deletion').then((it) => it.DeleteAccoutModal));

/** The success modal stands on its own, without the sheet. */
type FramedType = Exclude<GenericBottomSheetType, 'OPEN_DELETE_SUCCESS_MODAL'>;

const WebSheet = lazyView(() => import('./WebSheet').then(({ WebSheet }) => WebSheet));

const CONTENTS: Readonly<Record<FramedType, () => ComponentType<never>>> = {
  APP_LAUNCH_CONTACT_LIST_BOTTOMSHEET: () => ContactSyncLazyList,
  APP_LAUNCH_CONTACT_SYNC_BOTTOMSHEET: () => InfoBannerContainer,
  MINI_PRODUCT_PAGE_BOTTOMSHEET: () => ProductPreview,
  OPEN_DELETE_ACCOUNT_BOTTOMSHEET: () => DeleteAccoutModal,
  REQUEST_PERMISSION: () => RequestPermission,
  WEB_VIEW: () => WebSheet,
  WEBVIEW: () => WebSheet,
};

/** Nothing for a type that no sheet has. */
export const getSheetContent = (type: string): SheetContent | undefined =>
  Object.hasOwn(CONTENTS, type) ? (CONTENTS[type as FramedType]() as SheetContent) : undefined;

/** A web sheet without an address isn't shown. */
export const lacksAddress = (type: string, url: unknown): boolean =>
  getSheetContent(type) === WebSheet && !filledText(url);

const WITH_GRAB_HANDLE: readonly string[] = [
  'OPEN_DELETE_ACCOUNT_BOTTOMSHEET',
  'WEB_VIEW',
  'WEBVIEW',
] satisfies GenericBottomSheetType[];

export const hasGrabHandle = (type: string): boolean => WITH_GRAB_HANDLE.includes(type);
