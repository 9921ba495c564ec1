import type { ComponentType } from 'react';

/** From the type of a server-described widget to the view that draws it. */
export type IWidgetTable = Readonly<Record<string, ComponentType>>;

let installed: IWidgetTable = {};

/** The features' widgets are handed over once at start, so that the runtime knows no feature. */
export const installWidgets = (widgets: IWidgetTable): void => void (installed = widgets);
export const installedWidgets = (): IWidgetTable => installed;
