import type { ITextCopies } from '@/lumo/src/localisation';
import type { IAppUtilities } from '@/stores/app-utilities';

/** Comes from servers, links and web pages: an action checks each field that it reads. */
export type ActionData = Readonly<Record<string, unknown>>;

/** What actions need and only a view can reach. */
export interface IActionContext {
  utilities: IAppUtilities['actions'];
  refetchAppConfig: () => Promise<void>;
  texts: ITextCopies;
}

type ActionHandler = (data: ActionData, context: IActionContext) => unknown;

/** From the name of an app action to what it does. A failure is logged by the dispatcher. */
export type IActionTable = Readonly<Record<string, ActionHandler>>;

/**
 * A line of an action table whose code is fetched when it is first asked for. It starts after the plain actions of its
 * list. `PAY: lazyAction(() => import('./pay').then(({ pay }) => pay))`
 */
export const lazyAction =
  (load: () => Promise<ActionHandler>): ActionHandler =>
  async (data, context) =>
    (await load())(data, context);

let installed: IActionTable = {};

/** The features' actions are handed over once at start, so that the dispatcher knows no feature. */
export const installActions = (actions: IActionTable): void => void (installed = actions);
export const installedActions = (): IActionTable => installed;
