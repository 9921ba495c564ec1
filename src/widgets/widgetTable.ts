import type { IWidgetNode, IWidgetView } from './types';

/** From the type of a server-described widget to its view, whose module runs when a page first shows it. */
export type IWidgetTable = Readonly<Record<string, () => IWidgetView>>;

const NO_WIDGETS: IWidgetTable = {};

/** What every page knows: the tables of all features. */
let commonWidgets = NO_WIDGETS;
/** What acts otherwise on the pages that keep their widgets' data apart. */
let CommonWidgetMap = NO_WIDGETS;

/** Handed over once at start, so that the runtime knows no feature. */
export function installWidgets(widgets: IWidgetTable, onPagesWithDataApart = NO_WIDGETS): void {
  commonWidgets = widgets;
  CommonWidgetMap = onPagesWithDataApart;
}

const find = (table: IWidgetTable, type: string | undefined): IWidgetView | null =>
  type && Object.hasOwn(table, type) ? table[type]!() : null;

/** The view of a widget in a tree. Null for a type that nobody offers. */
export const getMappedWidget = (node?: Pick<IWidgetNode, 'type'> | null): IWidgetView | null =>
  find(commonWidgets, node?.type);

/** The view of a widget whose page keeps the data apart. `pageWidgets` has what this page alone shows differently. */
export const getWidget = ({ type }: Pick<IWidgetNode, 'type'>, pageWidgets = NO_WIDGETS): IWidgetView | null =>
  find(pageWidgets, type) ?? find(CommonWidgetMap, type) ?? find(commonWidgets, type);
