export { ActionsProvider, type IAppAction, useActions } from './ActionsContext';
export { appAction } from './appAction';
