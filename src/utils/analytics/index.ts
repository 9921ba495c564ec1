export * from './events';
export * from './hub';
export { setCommonPropertyForCleverTapAndFirebase, trackRemoteMessageToFirebase } from './sinks/firebase';
export { startMixpanel } from './sinks/mixpanel';
export { DEFAULT_WIDGET, GROWTH_CARD_WIDGET, HABIT_WIDGET } from './widgetTypes';
