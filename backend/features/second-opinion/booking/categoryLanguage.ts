import type { Sent } from '@/core/shape';
import type { categoryLanguageConfig, languages } from '@/packages/second-opinion/shell/data/categoryLanguage';

import { ok } from '../../../answers.ts';
import type { Brand } from '../../../data/brands.ts';
import { EXPERTS } from '../../../data/experts.ts';
import type { Feature } from '../../../site.ts';
import { categoryImage, concernsOf } from '../config.ts';

/** No doctor speaks about it in any language. */
const UNSERVED = { value: 'other', label: 'Something else' };

const sheetOf = (brand: Brand, origin: string) =>
  ({
    categorySelection: {
      heading: 'What would you like to talk about?',
      ctaText: 'Next',
      optionList: [...concernsOf(brand).map((concern) => ({ ...concern, role: 'doctor' })), UNSERVED].map((option) => ({
        ...option,
        icon: categoryImage(option.value, origin),
      })),
    },
    languageSelection: {
      heading: 'Choose your language',
      subHeading: 'The doctor will write and speak in it',
      ctaText: 'Continue',
      // Without an action the sheet starts again at the concerns.
      errorScreen: {
        heading: 'No doctor for this yet',
        subHeading: 'Please choose the concern that comes closest',
        imageUrl: `${origin}/images/magnifier.svg`,
      },
    },
    successScreen: {
      heading: 'All set',
      subHeading: 'Now tell us who the patient is',
      animationUrl: `${origin}/lottie-files/arrived.json`,
      actionData: { actionName: 'REPLACE_NAV', params: { path: 'SOChoosePatient', formId: 'consult' } },
      actionTimer: 1500,
    },
  }) satisfies Sent<typeof categoryLanguageConfig>;

/** What a consultation is about, and in which language it is held. */
export const categoryLanguage: Feature = ({ pages, brand }) => {
  pages.get('/so/category-language', (c) => ok(c, sheetOf(brand, new URL(c.req.url).origin)));

  pages.get('/so/languages', (c) => {
    const { category, doctorId } = c.req.query();
    const doctor = EXPERTS.find(({ id }) => String(id) === doctorId);
    const spoken = new Set((doctor ? [doctor] : EXPERTS).flatMap((expert) => expert.languages));
    const languageList = category === UNSERVED.value ? [] : [...spoken].map((value) => ({ value, title: value }));
    return ok(c, { languageList } satisfies Sent<typeof languages>);
  });
};
