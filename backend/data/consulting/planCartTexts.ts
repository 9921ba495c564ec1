import type { Sent } from '@/core/shape';
import type { planTexts } from '@/screens/report/plan-cart/planTexts';

/** What the carts of a prescription and of an assessment say, whatever is in them. */
export function planCartTexts(origin: string) {
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  return {
    showCrossUpShell: true,
    crossUpSell: { title: 'Goes well with your plan', subTitle: 'Chosen by customers like you' },
    prescriptionPreview: { crossButtonImage: icon('close'), rxSymbolImage: icon('prescription') },
    treatmentComplianceData: {
      completeConfig: {
        title: 'Your plan is complete',
        actionText: 'The products work together for ',
        reactionText: 'the best results',
      },
      inCompleteConfig: {
        title: 'Your plan is incomplete',
        actionText: 'Leaving products out can mean ',
        reactionText: 'slower results',
      },
    },
    productRemovedAlert: {
      essential: { text: 'Your plan works best with this product.', backgroundColor: '#FFF6E5', iconColor: '#D9822B' },
      mandatory: { text: 'Your plan will not work without this.', backgroundColor: '#FDECEC', iconColor: '#C62828' },
    },
    reasonsToBuy: [
      { iconUrl: icon('test'), lineOne: 'Clinically', lineTwo: 'tested' },
      { iconUrl: icon('parcel'), lineOne: 'Discreet', lineTwo: 'packaging' },
      { iconUrl: icon('chat'), lineOne: 'Free advice', lineTwo: 'by doctors' },
    ],
  } satisfies Sent<typeof planTexts>;
}
