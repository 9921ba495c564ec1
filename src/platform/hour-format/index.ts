import { getCalendars } from 'expo-localization';

/** What the phone's setting asks for. A browser has none. */
export const uses24HourClock = (): boolean | undefined => getCalendars()[0]?.uses24hourClock ?? undefined;
