/** What `triggerAllAnalyticsEvents` makes of an event's properties: those of a habit or a growth card, or as they are. */
export const HABIT_WIDGET = 'HABIT';
export const GROWTH_CARD_WIDGET = 'GROWTH_CARD';
export const DEFAULT_WIDGET = 'DEFAULT';
