import type { INotificationChannel } from '@/platform/notifications';

import { type BrandCode, getCurrentBrand } from './brand/currentBrand';

const CHANNELS: readonly INotificationChannel[] = [
  {
    id: 'update',
    name: 'Updates',
    description: 'All update related notifications come under this channel.',
  },
  {
    id: 'feedback',
    name: 'Feedback',
    description: 'All Feedback related notifications come under this channel.',
  },
  {
    id: 'others',
    name: 'Others',
    description: 'All other contest food menu related notifications come under this channel.',
  },
  {
    id: 'reminder',
    name: 'Reminder',
    description: 'All reminder related notifications come under this channel.',
    sound: 'reminder_complete_your_tasks.wav',
  },
];

const OWN_CHANNELS: Record<BrandCode, readonly INotificationChannel[]> = {
  YL: [
    {
      id: 'brandtone',
      name: 'BrandTone',
      description: 'All callout related notifications come under this channel.',
      sound: 'yulani.wav',
    },
  ],
  ZV: [
    {
      id: 'water-reminder',
      name: 'Water Reminder',
      description: 'All water reminder related notifications come under this channel.',
      sound: 'water_reminder.wav',
    },
    {
      id: 'exercise-reminder',
      name: 'exercise Reminder',
      description: 'All exercise reminder related notifications come under this channel.',
      sound: 'exercise_reminder.mp3',
    },
    {
      id: 'sleep-reminder',
      name: 'sleep Reminder',
      description: 'All sleep reminder related notifications come under this channel.',
      sound: 'sleep_reminder.wav',
    },
  ],
  RV: [],
};

/** Phones know the channels by these ids and the sounds they were made with: neither may change. */
export const notificationChannels = (): readonly INotificationChannel[] => [
  ...CHANNELS,
  ...OWN_CHANNELS[getCurrentBrand()],
];

/** Whether the app fills in a one-time password from its message. */
export const readsMessages = (): boolean => getCurrentBrand() !== 'YL';

/** Only Zorvan's programme sends the day's steps by itself. */
export const countsSteps = (): boolean => getCurrentBrand() === 'ZV';
