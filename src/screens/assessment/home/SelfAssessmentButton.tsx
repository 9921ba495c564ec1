/*
 * Shows the page's start button with the text from the page data; without a handler a press does
 * nothing.
 */
import Button from '@/lumo/src/components/common/Button';

import type { ISections } from './selfAssessmentPage';

interface ISelfAssessmentButtonProps {
  state: ISections['startButton'];
  actions?: { onCTAClick?: () => void };
}

export const SelfAssessmentButton = ({ state, actions }: ISelfAssessmentButtonProps) => (
  <Button fullWidth textVariant="cta-label-lg" onPress={() => actions?.onCTAClick?.()}>
    {state?.cta?.text}
  </Button>
);
