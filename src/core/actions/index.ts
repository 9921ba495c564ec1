export { ActionsProvider, ActionsProviderContext, type IActions, type IAppAction, useActions } from './ActionsContext';
export { appAction } from './appAction';
