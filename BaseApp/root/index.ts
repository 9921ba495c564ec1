export { App } from './App';
export { NavigationProvider } from './NavigationProvider';
