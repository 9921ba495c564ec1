export { actions } from './actions';
export { routes } from './routes';
export { startHabitHome } from './startHabitHome';
export { CommonWidgetMap, widgets } from './widgets';
