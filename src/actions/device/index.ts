export { useAppIcon } from './appIcon';
export { getUserContacts, useContactSyncGenericAction } from './contactSync';
export { showInAppRatingModal, useInAppReview } from './inAppReview';
export { useShare } from './share';
export { useSendEmail } from './supportEmail';
export { openWhatsAppChat, useWhatsAppShare } from './whatsApp';
