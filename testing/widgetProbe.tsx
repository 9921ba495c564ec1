import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import type { IWidgetNode, IWidgetView } from '@/widgets/types';

type Fields = Readonly<Record<string, unknown>>;
type Drawing = Fields & { title?: string };

const drawings: Drawing[] = [];

/** A widget that shows its title and remembers each time it draws. */
export const createProbe = (lists: Partial<IWidgetView> = {}): IWidgetView =>
  Object.assign(({ children, ...props }: { title?: string; children?: ReactNode }) => {
    drawings.push(props);
    return (
      <View>
        <Text>{props.title}</Text>
        {children}
      </View>
    );
  }, lists);

/** What the widget of this title got when it last drew. */
export const propsOf = (title: string): Drawing | undefined => drawings.findLast((drawing) => drawing.title === title);

/** Titles of the widgets that have drawn since the last call, by name. */
export function takeDrawn(): string[] {
  const titles = drawings.map(({ title = '' }) => title);
  drawings.length = 0;
  return titles.toSorted((a, b) => a.localeCompare(b));
}

/** A record as a page sends it. */
export const widget = (type: string, title: string, props: Fields = {}, widgets?: IWidgetNode[]): IWidgetNode => ({
  type,
  data: { props: { title, ...props }, widgets },
});
