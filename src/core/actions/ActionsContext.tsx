import { createContext, type ReactNode, useContext } from 'react';

/** Something that the back end or a screen asks the app to do, by name. */
export interface IAppAction {
  action: string;
  actionData?: Readonly<Record<string, unknown>>;
  analyticsPayload?: { eventName?: string; eventData?: Readonly<Record<string, unknown>> };
}

export interface IActions {
  handleAppAction: (action: IAppAction) => unknown;
}

/** Views outside the app's root, such as the launch error screen, get actions that do nothing. */
export const ActionsProviderContext = createContext<IActions | undefined>({ handleAppAction: () => undefined });

export function ActionsProvider({ actions, children }: { actions?: IActions; children?: ReactNode }) {
  return <ActionsProviderContext.Provider value={actions}>{children}</ActionsProviderContext.Provider>;
}

export function useActions(): IActions {
  const actions = useContext(ActionsProviderContext);
  if (!actions) throw new Error('useActions must be used within a useActionsProvider');
  return actions;
}
