import type { IWidgetNode, IWidgetView } from './types';

/** From the type of a server-described widget to its view, whose module runs when a page first shows it. */
export type IWidgetTable = Readonly<Record<string, () => IWidgetView>>;

let installed: IWidgetTable = {};
let installedCommon: IWidgetTable = {};

/** The features' widgets are handed over once at start, so that the runtime knows no feature. */
export function installWidgets(widgets: IWidgetTable, commonWidgets: IWidgetTable = {}): void {
  installed = widgets;
  installedCommon = commonWidgets;
}
export const installedWidgets = (): IWidgetTable => installed;

const find = (table: IWidgetTable, type: string | undefined): IWidgetView | null =>
  type && Object.hasOwn(table, type) ? table[type]!() : null;

/** The view of a widget in a tree. Null for a type that nobody offers. */
export const getMappedWidget = (node?: Pick<IWidgetNode, 'type'> | null): IWidgetView | null =>
  find(installed, node?.type);

/** The view of a widget whose page keeps the data apart: the page's own one, else what every such page knows. */
export const getWidget = ({ type }: Pick<IWidgetNode, 'type'>, pageWidgets: IWidgetTable = {}): IWidgetView | null =>
  find(pageWidgets, type) ?? find(installedCommon, type);
