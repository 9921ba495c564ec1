import { isPlainObject } from 'es-toolkit';
import { type ComponentType, memo } from 'react';

import Section from '@/lumo/src/components/common/Section';

import type { IWidgetContainerProps, IWidgetEntry, IWidgetView, PageActions, PageContext } from '../../types';
import { useDeclared } from '../useDeclared';

type Fields = Readonly<Record<string, unknown>>;
type ReadProperties = (entry: IWidgetEntry) => unknown;

/**
 * Lets a view that expects its own properties stand on a page that keeps the data apart, in the section that its data
 * entry describes. Unless `read` knows better, the entry's fields are the properties.
 */
export function fromDataEntry(getView: () => IWidgetView, read: ReadProperties = (entry) => entry): () => IWidgetView {
  function WidgetFromEntry(container: IWidgetContainerProps) {
    const view = getView();
    const declared = useDeclared(view, { index: container.index });
    return <DrawnWidget {...container} view={view} read={read} {...declared} />;
  }
  return () => WidgetFromEntry;
}

interface IDrawnWidget extends IWidgetContainerProps {
  view: IWidgetView;
  read: ReadProperties;
  actions: PageActions;
  dynamicState: PageContext;
}

/** Draws again only when the widget, or something that its view declares, has changed. */
const DrawnWidget = memo(function DrawnWidget({ view, read, ...given }: IDrawnWidget) {
  // What a page sends is each view's own to check.
  const Widget = view as ComponentType<Fields>;
  const entry = given.widgetData ?? {};
  const own = read(entry);
  const props = { ...given, ...(isPlainObject(own) ? own : {}) };
  if (view.shape && !view.shape(props)) return null;
  return (
    <Section {...entry.sectionData}>
      <Widget {...props} />
    </Section>
  );
});
