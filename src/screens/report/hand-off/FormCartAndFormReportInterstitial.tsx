import { record, text } from '@/core/shape';
import ConsultAppShell from '@/lumo/src/components/common/ConsultAppShell';
import { useExit } from '@/navigation/hooks';
import type { IScreenProps } from '@/navigation/routeTable';

import { useVisitor } from '../useVisitor';
import { formPageExit } from './formSteps';

export const linkParams = record({ url: text });

/** Where a link to the web site's report or plan leads: on to that page, through the login if need be. */
export function FormCartAndFormReportInterstitial({ route }: IScreenProps) {
  useExit(formPageExit(useVisitor(), linkParams(route.params)?.url ?? ''));
  return <ConsultAppShell />;
}
