export { CoreContextProvider, type ICoreContext, useCoreContext } from './CoreContext';
