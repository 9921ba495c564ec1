// What features take of the folders below them. No code here, and no name that isn't another file's.
export { getCurrentBrand, getCurrentEnvironment } from '@/config/brand';
export { logError } from '@/core/errors/logError';
export { pxToNumber } from '@/core/layout/pxToNumber';
export { navigate, navigationUtil } from '@/core/navigation/navigationRef';
export { getTokens } from '@/core/storage/identifiers';
export { getKeyFromPerfStorage, setKeyInPerfStorage } from '@/core/storage/otherNames';
export { clearKeyFromMemory } from '@/core/storage/ProtectedStorageAsync';
export { toast } from '@/core/toast';
export { convertHexToRGBA, isDiscountAvailable } from '@/lumo/src/utils';
export { callAPI } from '@/session/api';
export { generateHabitWebViewUrl } from '@/session/own-addresses';
export { analytics } from '@/utils/analytics';
export {
  categoryToAppointmentCategoryMapping,
  getCategoryFromAppointmentCategory,
  getFirstCategory,
} from '@/utils/consultationCategories';
export { isImage, isVideo } from '@/utils/media';
export { requestSMSPermission, subscribeChannel as subscribeNotificationChannel } from '@/utils/phone';
export { getRxAppointmentID, isRatingModalSeen } from '@/utils/storedFacts';
export { camelCaseToTitle } from '@/utils/text';
export { default as GridMapper } from '@/widgets/common/GridMapper';
export { createWidgetTree, WidgetColumn as WidgetTree } from '@/widgets/runtime';
export { getMappedWidget } from '@/widgets/widgetTable';
export { capitalize } from 'es-toolkit';
