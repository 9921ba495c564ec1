/*
 * Configures the error log; the brand's configuration decides about console output.
 */
import { BRAND_CONFIG } from '@/config/brand';
import { configureErrorLog } from '@/core/errors/logError';

export const startErrorLog = (): void => configureErrorLog({ isConsoleEnabled: BRAND_CONFIG.ENABLE_ERROR_LOGGING });
