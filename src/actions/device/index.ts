export { Share } from '@/platform/share';

export { useAppIcon } from './appIcon';
export { getUserContacts, useContactSyncGenericAction } from './contactSync';
export { openReviewPopup, showInAppRatingModal, useInAppReview } from './inAppReview';
export { useShare } from './share';
export { useSendEmail } from './supportEmail';
export { openWhatsAppChat, useWhatsAppShare, validateMobileNumber } from './whatsApp';
