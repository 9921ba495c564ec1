export { App } from './App';
export { AppContextProvider } from './AppContextProvider';
export { combineComponents } from './combineComponents';
export { CurrenScreenProvider, CurrentScreenContext } from './CurrentScreenContext';
export { navigationContext, NavigationProvider, useNavigationContext } from './NavigationProvider';
export { startQueryCache } from './queryCache';
