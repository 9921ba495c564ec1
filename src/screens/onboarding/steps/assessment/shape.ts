import { converted, filledText, flag, list, orElse, record, type Shaped, text } from '@/core/shape';
import { category, categoryPallette } from '@/widgets/common/CategoryPallette/shape';

import { stepActions } from '../step';

/** The palette passes over a `cta` that names no action; here it only carries the category's key. */
const choice = converted(record({ params: record({ category: filledText }) }), ({ params }) => ({
  actionName: 'CHOOSE_CATEGORY',
  params,
}));

const categoryCard = record({ ...category.fields, cta: choice });

export const onboardingMA = record({
  /** The top bar in place of a bare arrow. */
  showHeader: orElse(flag, false),
  /** The footer link in place of the questions' button. */
  showFooter: orElse(flag, false),
  source: orElse(filledText, 'miniassessment'),
  from: orElse(text, 'onboarding'),
  categoryData: record({ ...categoryPallette.fields, data: orElse(list(categoryCard), []) }),
  miniAssessmentData: record({ autoRedirect: flag }),
  logInFooter: record({ text, cta: record({ text }) }),
  header: record({ title: text, rightText: text }),
  actions: stepActions,
});
export type IOnboardingMA = Shaped<typeof onboardingMA>;

export const hasCategoryToChoose = (palette: IOnboardingMA['categoryData']): boolean =>
  !!palette?.data.some(({ categoryName, image, cta }) => (categoryName || image?.src) && cta?.params?.category);
