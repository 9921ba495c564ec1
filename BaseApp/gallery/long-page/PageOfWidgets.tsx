import { useEventSwitchActionsHook } from '@/widgets/actions';
import { WidgetTree } from '@/widgets/runtime';

import { CARDS } from './cards';

const NODES = CARDS.map(({ kind, props }) => ({ type: `SAMPLE_${kind}`, data: { props } }));

/** As the back end would send it. */
export function PageOfWidgets() {
  const [{ context }, { onCtaClick }] = useEventSwitchActionsHook();
  return <WidgetTree pageData={NODES} context={context} additionalActions={{ restockClicked: onCtaClick }} />;
}
