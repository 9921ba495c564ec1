import { noop } from 'es-toolkit';
import { type ComponentType, memo, type ReactNode } from 'react';

import { anyRecord, type Shape, type Shaped } from '@/core/shape';
import Section, { section } from '@/lumo/src/components/common/Section';
import { CONTEXT_DEFAULTS, type IProductPageActions, type IProductPageContext } from '@/shared/product/productPage';
import { useScreenContext, useSteadyRecord, WidgetErrorBoundary } from '@/widgets/runtime';
import type { IWidgetContainerProps, IWidgetEntry } from '@/widgets/types';

type Fields = Readonly<Record<string, unknown>>;

/** A section can name these beside the page's values: its place in the page's list, and its node's `id`. */
interface IOffered extends IProductPageContext {
  index: number;
  sectionName: string;
}

/** What a section gets. */
export interface ISectionInput<Data, Value extends keyof IOffered = never, Action extends ActionName = never> {
  data: Data;
  dynamicState: Pick<IOffered, Value>;
  actions: Pick<IProductPageActions, Action>;
  /** Of the frame around it. */
  sectionData: Shaped<typeof section>;
}

type ActionName = keyof IProductPageActions;

interface IRow<Data, Value extends keyof IOffered, Action extends ActionName> {
  /** Names the widget in the error log when its node doesn't. */
  identifier: string;
  /** Reads the entry's `data`, which counts as an empty record when it is none. A misfit draws nothing. */
  data?: Shape<Data>;
  context?: readonly Value[];
  actions?: readonly Action[];
  /** The entry's own fields are read in place of its `data`, and no frame is drawn. */
  isFlat?: boolean;
  /** For a section that may have nothing to show, whose title would then stand alone. */
  shows?: (input: ISectionInput<Data, Value, Action>) => boolean;
}

const NOTHING = {};

const recordOf = (names: readonly string[] = [], valueOf: (name: string) => unknown): Fields =>
  Object.fromEntries(names.map((name) => [name, valueOf(name)]));

/**
 * Makes a widget for product pages. The row says what `View` gets of the widget's entry and of the page; `View` hands
 * that to the section, and draws again only when some of it has changed.
 *
 *     export const WalletNudgeContainer = createContainer(
 *       { identifier: 'WALLET_NUDGE', data: walletNudge, context: ['category'], actions: ['onWalletNudgePress'] },
 *       ({ data, dynamicState, actions }) => <WalletNudge {...data} dynamicState={dynamicState} actions={actions} />,
 *     );
 */
export function createContainer<Data = object, Value extends keyof IOffered = never, Action extends ActionName = never>(
  row: IRow<Data, Value, Action>,
  View: ComponentType<NoInfer<ISectionInput<Data, Value, Action>>>,
): (props: IWidgetContainerProps) => ReactNode {
  const read: Shape<unknown> = row.data ?? anyRecord;

  const FramedSection = memo(function FramedSection({ entry, ...fromPage }: IFramedSectionProps) {
    const data = read(anyRecord(row.isFlat ? entry : entry?.data) ?? NOTHING);
    const sectionData = section(entry?.sectionData) ?? NOTHING;
    // The page's records have no types at run time; the screens that fill them are checked against the same two.
    const input = { data, sectionData, ...fromPage } as ISectionInput<Data, Value, Action>;
    if (data === undefined || row.shows?.(input) === false) return null;
    if (row.isFlat) return <View {...input} />;
    return (
      <Section {...sectionData}>
        <View {...input} />
      </Section>
    );
  });

  return function Container({ index = 0, widgetProps, widgetData }: IWidgetContainerProps) {
    const page = useScreenContext();
    const offered: Fields = { ...page.context, index, sectionName: widgetProps?.id ?? '' };
    const defaults: Fields = { ...CONTEXT_DEFAULTS };
    const dynamicState = useSteadyRecord(recordOf(row.context, (name) => offered[name] ?? defaults[name]));
    const actions = useSteadyRecord(recordOf(row.actions, (name) => page.actions[name] ?? noop));
    return (
      <WidgetErrorBoundary widgetIdentifier={widgetProps?.identifier || row.identifier} drawnFrom={[widgetData]}>
        <FramedSection entry={widgetData} dynamicState={dynamicState} actions={actions} />
      </WidgetErrorBoundary>
    );
  };
}

interface IFramedSectionProps {
  entry?: IWidgetEntry;
  dynamicState: Fields;
  actions: Fields;
}
