export * from './events';
export * from './hub';
export { DEFAULT_WIDGET, GROWTH_CARD_WIDGET, HABIT_WIDGET } from './widgetTypes';
