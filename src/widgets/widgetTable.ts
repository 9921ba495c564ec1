import type { IWidgetNode, IWidgetView } from './types';

/** From the type of a server-described widget to its view, whose module runs when a page first shows it. */
export type IWidgetTable = Readonly<Record<string, () => IWidgetView>>;

/** The pages' own tables that several features fill. A table that one feature fills alone stays in that feature. */
export const PAGE_TABLES = ['CommonWidgetMap', 'PDPWidgetMap'] as const;
export type PageTableName = (typeof PAGE_TABLES)[number];
export type IPageWidgets = Readonly<Partial<Record<PageTableName, IWidgetTable>>>;

const NO_WIDGETS: IWidgetTable = {};

let installed: IWidgetTable = {};
let installedCommon: IWidgetTable = {};
let installedPages: IPageWidgets = {};

/** The features' widgets are handed over once at start, so that the runtime knows no feature. */
export function installWidgets(widgets: IWidgetTable, commonWidgets: IWidgetTable = {}): void {
  installed = widgets;
  installedCommon = commonWidgets;
}
export const installedWidgets = (): IWidgetTable => installed;

export function installPageWidgets(tables: IPageWidgets): void {
  // A product page also shows what it shares with the pages that are built like it; its own line wins.
  installedPages = { ...tables, PDPWidgetMap: { ...tables.CommonWidgetMap, ...tables.PDPWidgetMap } };
}
/** The `pageWidgets` of a page, with the lines of all features. */
export const getPageWidgets = (name: PageTableName): IWidgetTable => installedPages[name] ?? NO_WIDGETS;

const find = (table: IWidgetTable, type: string | undefined): IWidgetView | null =>
  type && Object.hasOwn(table, type) ? table[type]!() : null;

/** The view of a widget in a tree. Null for a type that nobody offers. */
export const getMappedWidget = (node?: Pick<IWidgetNode, 'type'> | null): IWidgetView | null =>
  find(installed, node?.type);

/** The view of a widget whose page keeps the data apart: the page's own one, else what every such page knows. */
export const getWidget = ({ type }: Pick<IWidgetNode, 'type'>, pageWidgets: IWidgetTable = {}): IWidgetView | null =>
  find(pageWidgets, type) ?? find(installedCommon, type);
