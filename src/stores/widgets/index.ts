export { useWidgetsStore } from './useWidgetsStore';
