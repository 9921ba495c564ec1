import type { IWidgetNode, IWidgetView } from './types';

/** From the type of a server-described widget to its view, whose module runs when a page first shows it. */
export type IWidgetTable = Readonly<Record<string, () => IWidgetView>>;

let installed: IWidgetTable = {};

/** The features' widgets are handed over once at start, so that the runtime knows no feature. */
export const installWidgets = (widgets: IWidgetTable): void => void (installed = widgets);
export const installedWidgets = (): IWidgetTable => installed;

/** Null for a type that nobody offers. */
export function getMappedWidget(node?: Pick<IWidgetNode, 'type'> | null): IWidgetView | null {
  const type = node?.type;
  return type && Object.hasOwn(installed, type) ? installed[type]!() : null;
}
