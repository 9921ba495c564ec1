export { actions } from './actions';
export { pageWidgets } from './pageWidgets';
export { routes } from './routes';
export { startHabitHome } from './startHabitHome';
export { widgets } from './widgets';
