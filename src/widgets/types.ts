import type { ComponentType } from 'react';

import type { ILazyCode } from '@/core/lazy';
import type { Shape } from '@/core/shape';
import type { ISectionProps } from '@/lumo/src/components/common/Section';

type Fields = Readonly<Record<string, unknown>>;

/** Operations that a page offers its widgets, by name, or a steady record of several. */
export type PageActions = Readonly<Record<string, object | undefined>>;
/** Values that a page offers its widgets, by name. */
export type PageContext = Fields;

/** One widget as the back end describes it. Any field may be missing. */
export interface IWidgetNode {
  type?: string;
  /** Names this widget on its page. */
  identifier?: string;
  /** Under this key a page's lazy answer carries the widget's data. */
  widgetIdentifier?: string;
  id?: string;
  /** The data is fetched separately. */
  isLazyLoad?: boolean;
  /** While that is on its way, the general skeleton shows. */
  supportGenericLazyLoadLoader?: boolean;
  /** The widget is a step of this focus-nudge flow. */
  focusNudgeFlowName?: string;
  data?: {
    /** Handed to the view as they are. */
    props?: Fields;
    /** Shown inside the widget. */
    widgets?: readonly (IWidgetNode | null)[];
  } | null;
}

/** The other form of a page: the data of all widgets in one record, by `identifier`, else `id`. */
export interface IWidgetsPage {
  widgets?: readonly (IWidgetNode | null)[];
  /** Null hides the widget; a missing entry doesn't. */
  widgetData?: Readonly<Record<string, IWidgetEntry | null>>;
}

export interface IWidgetEntry {
  data?: unknown;
  /** Properties of the `Section` around the widget. */
  sectionData?: ISectionProps;
}

/** What a page of that form hands to a view beside the properties that the view finds in its entry. */
export interface IWidgetContainerProps {
  index?: number;
  widgetProps?: IWidgetNode;
  /** All of these properties in one record. */
  widgetData?: IWidgetEntry;
  page?: { pageName: 'PDP' | 'MiniPDPBottomSheet' | 'NewSelfAssessmentReport' | 'ContactSyncPage' | (string & {}) };
}

/** A view gets only the page actions and context values that it names. */
export interface IWidgetNeeds {
  actions?: readonly string[];
  context?: readonly string[];
  /** For views that relay everything to a page inside them. */
  mapAllActions?: boolean;
  mapAllContext?: boolean;
  /** Of a view `behindShape`: lets a frame around it know that it will draw nothing. */
  shape?: Shape<object>;
  /** In the error log, in the place of its type. A node's `identifier` comes first. */
  nameInLog?: string;
  /** Of a `lazyWidget`: the view that it stands for. */
  code?: ILazyCode<IWidgetView>;
}

/** A view that pages can show. Its properties come from the back end, so each may be missing or of another kind. */
export type IWidgetView = ComponentType<never> & IWidgetNeeds;
