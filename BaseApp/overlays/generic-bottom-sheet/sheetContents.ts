import type { ComponentType } from 'react';

import { ContactSyncLazyList } from '@/shared/home/ContactSyncLazyList';
import { InfoBannerContainer } from '@/shared/home/InfoBannerContainer';
import type { GenericBottomSheetType } from '@/stores/overlays';

import { ProductPreview } from './ProductPreview';
import { RequestPermission } from './RequestPermission';

/** Gets all that the opener sent, unchecked, and a way to close the sheet. */
type SheetContent = ComponentType<Readonly<Record<string, unknown>> & { closeBottomSheet: () => void }>;

const CONTENTS: Readonly<Record<GenericBottomSheetType, () => ComponentType<never>>> = {
  APP_LAUNCH_CONTACT_LIST_BOTTOMSHEET: () => ContactSyncLazyList,
  APP_LAUNCH_CONTACT_SYNC_BOTTOMSHEET: () => InfoBannerContainer,
  MINI_PRODUCT_PAGE_BOTTOMSHEET: () => ProductPreview,
  REQUEST_PERMISSION: () => RequestPermission,
};

/** Nothing for a type that no sheet has. */
export const getSheetContent = (type: string): SheetContent | undefined =>
  Object.hasOwn(CONTENTS, type) ? (CONTENTS[type as GenericBottomSheetType]() as SheetContent) : undefined;
