import type { ReactNode } from 'react';

import type { IWidgetView } from '@/widgets/types';

let drawn: string[] = [];

/** The widgets that have drawn since the last call, once for each time: "GOAL 7". */
export function takeDrawn(): string[] {
  const taken = drawn;
  drawn = [];
  return taken;
}

type View<Props> = ((props: Props) => ReactNode) & Pick<IWidgetView, 'actions' | 'context'>;

/** The same view, which also tells when it draws, be it for its page or for itself. */
export function countDraws<Props extends object>(name: string, view: View<Props>): View<Props & { index?: number }> {
  function CountedView(props: Props & { index?: number }) {
    'use no memo';
    drawn.push(`${name} ${props.index}`);
    return view(props);
  }
  return Object.assign(CountedView, { actions: view.actions, context: view.context });
}
