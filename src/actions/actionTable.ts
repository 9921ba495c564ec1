export type ActionData = Record<string, unknown>;

/** From the name of an app action to what it does. */
export type IActionTable = Readonly<Record<string, (data: ActionData) => unknown>>;

let installed: IActionTable = {};

/** The features' actions are handed over once at start, so that the dispatcher knows no feature. */
export const installActions = (actions: IActionTable): void => void (installed = actions);
export const installedActions = (): IActionTable => installed;
