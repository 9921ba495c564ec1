import { imageUrl } from '@/config/origins';
import type { AppointmentSheetUiConfig } from '@/stores/appointments';

const BOTH_MODES = {
  toggleText: 'Schedule for later',
  languageList: ['English', 'Hindi'],
  options: [{ optionTitle: 'Language' }, { optionTitle: 'Date' }, { optionTitle: 'Time' }],
  doctorImage: imageUrl('doctor-cut-out'),
};

/** For an owner that brings no texts. */
export const uiConfigData = {
  ia: { ...BOTH_MODES, title: 'Talk to a doctor now', subTitle: 'A doctor calls you in a few minutes, for free' },
  schedule: { ...BOTH_MODES, title: 'Book a free consultation', subTitle: 'A doctor calls you at the time you choose' },
} satisfies AppointmentSheetUiConfig;
