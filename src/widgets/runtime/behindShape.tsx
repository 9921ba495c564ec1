import { omit } from 'es-toolkit';
import type { ComponentType, ReactNode } from 'react';

import {
  anyRecord,
  callback,
  count,
  either,
  orElse,
  record,
  type Sent,
  type Shape,
  type Shaped,
  table,
} from '@/core/shape';

import type { IWidgetView } from '../types';

interface IFromPage<Actions = object, Context = object> {
  /** Those that the view's static lists name, as far as the page has them. */
  actions: Partial<Actions>;
  dynamicState: Partial<Context>;
  index?: number;
  children?: ReactNode;
}

/** What a view behind its shape gets. Where the shape has a field named like one of the page's, the shape's holds. */
export type WidgetProps<S extends Shape<object>, Actions = object, Context = object> = Shaped<S> &
  Omit<IFromPage<Actions, Context>, keyof Shaped<S>>;

const STATICS = ['actions', 'context', 'mapAllActions', 'mapAllContext', 'nameInLog'] as const;
type Statics = Readonly<Pick<IWidgetView, (typeof STATICS)[number]>>;
type DataOf<Props> = Omit<Props, keyof IFromPage>;
/** A record's shape that names every field which the view reads. */
type ShapeFor<Props> = Shape<DataOf<Props>> & { readonly fields: Record<keyof DataOf<Props>, unknown> };
type Widget<S extends Shape<object>, Props> = Statics &
  ((props: Sent<S> & Partial<Omit<Props, keyof Shaped<S>>>) => ReactNode);

// A node's own fields are laid over what the page hands it, so these may have come from the back end, too.
const operations = table(either(callback(), table(callback())));
const fromPage = record({ actions: orElse(operations, {}), dynamicState: orElse(anyRecord, {}), index: count });

/** Makes a widget of a view: it gets what fits its shape and what the page hands it. A misfit draws nothing. */
export function behindShape<Props extends object, S extends ShapeFor<Props>>(
  shape: S,
  view: ((props: Props) => ReactNode) & Statics,
): Widget<S, Props> {
  const View = view as ComponentType<object>;
  const ownFields: string[] = Object.keys(shape.fields);

  function ShapedWidget(props: { children?: ReactNode }) {
    const data = shape(props);
    if (!data) return null;
    const handed: Record<string, unknown> = { ...fromPage(props), children: props.children };
    return <View {...data} {...omit(handed, ownFields)} />;
  }

  // Read when asked for, so that it doesn't matter whether a file sets them above or below this call.
  for (const name of STATICS) Object.defineProperty(ShapedWidget, name, { get: () => view[name], enumerable: true });
  return Object.assign(ShapedWidget, { shape }) as Widget<S, Props>;
}
