/*
 * Supplies the page that leads into the self-assessment: a banner, three steps on what will
 * happen, trust marks and a start button. The button opens the 'FormChat' path.
 */
import type { Sent } from '@/core/shape';
import type { selfAssessmentPage } from '@/screens/assessment/home/selfAssessmentPage';

import { type Brand, BRANDS } from '../brands.ts';

/**
 * The brand changes nothing but the banner's title. The step numbers are texts written by hand, so
 * a step added in between means renumbering those after it.
 */
export const selfAssessmentHome = (brand: Brand, origin: string) =>
  ({
    sections: {
      banner: {
        imageMobile: `${origin}/images/assessment-banner.svg`,
        title: `${BRANDS[brand].name} self-assessment`,
        subtitle: 'Know what you need',
      },
      assessmentSteps: {
        steps: [
          { number: '1', label: 'Tell us about yourself and your concern' },
          { number: '2', label: 'Add a photo, so that a doctor can have a look' },
          { number: '3', label: 'Get your report and a plan made for you' },
        ],
      },
      trustMarkers: {
        cards: [
          { mobileImg: `${origin}/images/icons/prescription.svg`, label: 'By doctors' },
          { mobileImg: `${origin}/images/icons/person.svg`, label: 'Confidential' },
          { mobileImg: `${origin}/images/icons/gift.svg`, label: 'Free' },
        ],
      },
      startButton: {
        cta: { text: 'Start assessment', link: { action: 'APP_NAV', appNavigationData: { path: 'FormChat' } } },
      },
    },
  }) satisfies Sent<typeof selfAssessmentPage>;
