import { analytics } from '@/utils/analytics';

const reportPageEventEmitter: typeof analytics.trigger = (...event) => analytics.trigger(...event);

export const useReportTracking = () => ({ reportPageEventEmitter });
